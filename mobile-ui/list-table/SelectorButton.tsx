/*
 * Draws a round checkbox that fills with colour and shows a tick while `selected` is true. It
 * keeps no state of its own: a press calls `onSelected` in either state, so the owner has to work
 * out whether that selects or deselects, and pass the result back. Without a label from the owner
 * it is read with a general one.
 */
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { StyleSheet, View } from 'react-native';

interface ISelectorButtonProps {
  selected?: boolean;
  disabled?: boolean;
  onSelected: () => void;
  accessibilityLabel?: string;
  testID?: string;
}

export function SelectorButton({
  selected = false,
  disabled,
  onSelected,
  accessibilityLabel,
  testID = 'SelectorButton',
}: ISelectorButtonProps) {
  return (
    <Touchable
      role="checkbox"
      aria-checked={selected}
      accessibilityLabel={accessibilityLabel ?? mobileUITranslation('LIST.SELECT')}
      activeOpacity={1}
      disabled={disabled}
      testID={testID}
      style={styles.target}
      onPress={onSelected}
    >
      <View testID={`${testID}-inner-container`} style={[styles.circle, selected && styles.selected]}>
        {selected && (
          <Icon name={IconName.Check} color={Color.Text.White} size={unit(2)} testID={`${testID}-check-icon`} />
        )}
      </View>
    </Touchable>
  );
}

/**
 * The touch target is larger than the visible circle: it fills the space its parent gives and
 * keeps a minimum height. The circle's radius is half its side, 1.6 of 3.2 units, so both change
 * together.
 */
const styles = StyleSheet.create({
  target: { flex: 1, minHeight: MIN_TOUCH_SIZE, alignItems: 'center', justifyContent: 'center', outlineOffset: -3 },
  circle: {
    width: unit(3.2),
    height: unit(3.2),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: unit(1.6),
    borderWidth: 1,
    borderColor: Color.Background.White,
    backgroundColor: Color.Background[400],
  },
  selected: { backgroundColor: Color.Primary },
});
