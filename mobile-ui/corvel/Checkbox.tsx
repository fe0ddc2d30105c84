import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from './Icon';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { borderStyle } from './themes/borderStyle';
import { layered } from './themes/layered';
import { useColorMode } from './useColorMode';
import { useComponentTheme } from './useComponentTheme';
import { useKeyboardFocus } from './useKeyboardFocus';

interface ICheckboxProps {
  label?: string;
  checked?: boolean;
  /** Gets the state that the press asks for. */
  onChange?: (checked: boolean) => void;
  disabled?: boolean;
  inverted?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function Checkbox({
  label,
  checked = false,
  onChange,
  disabled,
  inverted,
  style,
  ...touchableProps
}: ICheckboxProps) {
  const theme = useComponentTheme('CheckBox', useColorMode(inverted));
  const [isFocused, focusHandlers] = useKeyboardFocus();
  const look = layered(theme.base, checked && theme.checked, isFocused && theme.focused, disabled && theme.disabled);
  const { box, check } = look;

  return (
    <Touchable
      accessibilityLabel={label}
      {...touchableProps}
      {...focusHandlers}
      role="checkbox"
      aria-checked={checked}
      disabled={disabled}
      style={[styles.row, { opacity: look.opacity }, style]}
      onPress={() => onChange?.(!checked)}
    >
      <View style={borderStyle(look.border)}>
        <View
          style={[
            borderStyle(box.border),
            { width: box.width, height: box.height, backgroundColor: box.backgroundColor },
          ]}
        >
          <Icon
            name={check.name}
            size={check.size}
            color={check.color}
            style={{ marginLeft: check.margin.left, marginTop: check.margin.top }}
          />
        </View>
      </View>
      {!!label && (
        <Text
          size={look.label.textSize}
          color={look.label.color}
          style={[styles.label, { marginLeft: look.label.margin.left }]}
        >
          {label}
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minWidth: MIN_TOUCH_SIZE, minHeight: MIN_TOUCH_SIZE },
  label: { flexShrink: 1 },
});
