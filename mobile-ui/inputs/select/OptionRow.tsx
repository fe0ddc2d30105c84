import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Touchable, type TouchableProps } from 'mobile-ui/touchable/Touchable';
import { StyleSheet, View } from 'react-native';

interface IOptionRowProps extends Pick<TouchableProps, 'onPress' | 'onLayout' | 'children'> {
  /** What a screen reader says. */
  label: string;
  isSelected: boolean;
  testID: string;
}

/** One choice in a sheet's list, with a mark in front of the chosen one. */
export function OptionRow({ label, isSelected, children, ...touchableProps }: IOptionRowProps) {
  return (
    <Touchable {...touchableProps} role="radio" aria-checked={isSelected} accessibilityLabel={label} style={styles.row}>
      <View style={styles.mark}>
        {isSelected && <Icon name={IconName.Check} size={unit(2.5)} testID={`${touchableProps.testID}-icon`} />}
      </View>
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: MIN_TOUCH_SIZE,
    paddingVertical: unit(1.3),
    paddingRight: unit(2),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Color.Grays[600],
    outlineOffset: -2,
  },
  mark: { width: unit(3), marginRight: unit(0.5), alignItems: 'flex-start' },
});
