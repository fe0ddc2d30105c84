/*
 * Draws one entry of the options sheet: an optional icon, then the label. A press hands the whole
 * option back, so the owner needs no lookup by `id`. Icon and text share one colour and take their
 * test IDs from that of the entry.
 */
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { OpacityTouchable } from './OpacityTouchable';
import type { SwipeOption } from './SwipeOption';
import { withIconDefaults } from './withIconDefaults';

interface ISwipeOptionsModalButtonProps {
  option: SwipeOption;
  /**
   * Leaves out the dividing line below the entry. When it is not given the line is drawn, so of
   * three entries only the one at index 2 should set it.
   */
  isLast?: boolean;
  onSelectItem: (option: SwipeOption) => void;
  testID?: string;
}

export function SwipeOptionsModalButton({
  option,
  isLast,
  onSelectItem,
  testID = 'SwipeOptionsModalButton',
}: ISwipeOptionsModalButtonProps) {
  const color = Color.Text.SoftGray;
  return (
    <OpacityTouchable
      accessibilityLabel={option.label}
      testID={testID}
      style={[styles.entry, !isLast && styles.divided]}
      onPress={() => onSelectItem(option)}
    >
      {option.icon && (
        <View testID={`${testID}-icon-container`} style={styles.icon}>
          {withIconDefaults(option.icon, { color, size: unit(3), testID: `${testID}-icon` })}
        </View>
      )}
      <Text.Body2 color={color} testID={`${testID}-label`} style={styles.label}>
        {option.label}
      </Text.Body2>
    </OpacityTouchable>
  );
}

/**
 * The icon's box has a fixed size, so labels line up whatever the icon's own width. An entry
 * without an icon has no such box, and its label starts further left.
 */
const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center', minHeight: MIN_TOUCH_SIZE, paddingVertical: unit(1.6) },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Color.Background[300] },
  icon: { width: unit(4), height: unit(4), alignItems: 'center', justifyContent: 'center' },
  label: { flex: 1, paddingLeft: unit(1) },
});
