/*
 * Shows a list of options in a modal sheet, one button for each entry. The owner controls the
 * sheet through `ref`, which goes straight to `ModalPortal`, and receives the chosen entry through
 * `onSelectItem`. A choice does not close the sheet from here, so that is left to the owner's
 * handler.
 */
import { unit } from 'mobile-ui/grid/unit';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { type IModalPortalHandle, ModalPortal } from 'mobile-ui/portal/ModalPortal';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SwipeOption } from './SwipeOption';
import { SwipeOptionsModalButton } from './SwipeOptionsModalButton';

interface ISwipeOptionsModalProps {
  options?: readonly SwipeOption[];
  onSelectItem: (option: SwipeOption) => void;
  onClose?: () => void;
  testID?: string;
  ref?: Ref<IModalPortalHandle>;
}

const BACKDROP_COLOR = 'rgba(0, 0, 0, 0.3)';

export function SwipeOptionsModal({
  options = [],
  onSelectItem,
  onClose,
  testID = 'SwipeOptionsModal',
  ref,
}: ISwipeOptionsModalProps) {
  // The portal is rendered even without options, so the handle in `ref` does not depend on them.
  // Each `id` serves as React key and as part of the test ID, so it must be unique within the
  // list.
  return (
    <ModalPortal
      ref={ref}
      label={mobileUITranslation('LIST.OPTIONS')}
      adjustToContentHeight
      threshold={unit(10)}
      backdropColor={BACKDROP_COLOR}
      onClose={onClose}
    >
      {options.length > 0 && (
        <View testID={testID} style={styles.entries}>
          {options.map((option, index) => (
            <SwipeOptionsModalButton
              key={option.id}
              option={option}
              isLast={index === options.length - 1}
              onSelectItem={onSelectItem}
              testID={`${testID}-${option.id}`}
            />
          ))}
        </View>
      )}
    </ModalPortal>
  );
}

// The sheet's grip takes three units above the entries, which makes four on either side.
const styles = StyleSheet.create({
  entries: { paddingHorizontal: unit(2), paddingTop: unit(1), paddingBottom: unit(4) },
});
