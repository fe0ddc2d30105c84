import type { ISheetProps } from 'mobile-ui/sheet/ISheetProps';
import { Sheet } from 'mobile-ui/sheet/Sheet';
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

export interface IModalPortalHandle {
  open(): void;
  close(): void;
}

interface IModalPortalProps<Item> extends Pick<ISheetProps, 'label' | 'backdropColor' | 'testID'> {
  HeaderComponent?: ReactNode;
  /** Makes the content a scrolling list. */
  flatListProps?: FlatListProps<Item>;
  withHandle?: boolean;
  /** As high as its content; otherwise it fills the screen below `modalTopOffset`. */
  adjustToContentHeight?: boolean;
  modalTopOffset?: number;
  /** A drag down by more than this many points closes it. */
  threshold?: number;
  modalStyle?: ISheetProps['style'];
  /** Called once the sheet has opened. */
  onOpen?: () => void;
  /** Called once the sheet has closed, by `close` or by the person. */
  onClose?: () => void;
  children?: ReactNode;
  ref?: Ref<IModalPortalHandle>;
}

const AS_HIGH_AS_FITS = [Number.POSITIVE_INFINITY];

/** A `Sheet` that its owner opens and closes through a handle instead of a flag. */
export function ModalPortal<Item>({
  HeaderComponent,
  flatListProps,
  withHandle = true,
  adjustToContentHeight,
  modalTopOffset,
  threshold,
  modalStyle,
  onOpen,
  onClose,
  children,
  ref,
  ...sheetProps
}: IModalPortalProps<Item>) {
  const [isOpen, setIsOpen] = useState(false);
  useImperativeHandle(ref, () => ({ open: () => setIsOpen(true), close: () => setIsOpen(false) }), []);

  return (
    <Sheet
      {...sheetProps}
      visible={isOpen}
      header={HeaderComponent}
      hasGrip={withHandle}
      snapHeights={adjustToContentHeight ? undefined : AS_HIGH_AS_FITS}
      topOffset={modalTopOffset}
      dragFrom={adjustToContentHeight && !flatListProps ? 'sheet' : 'handle'}
      dismissDistance={threshold}
      style={modalStyle}
      onDismiss={() => setIsOpen(false)}
      onOpened={onOpen}
      onClosed={onClose}
    >
      {flatListProps ? <FlatList keyboardShouldPersistTaps="handled" {...flatListProps} /> : children}
    </Sheet>
  );
}
