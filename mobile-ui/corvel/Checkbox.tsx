import { ChoiceRow, type IChoiceProps } from './ChoiceRow';
import { Icon } from './Icon';
import { layered } from './themes/layered';
import { useColorMode } from './useColorMode';
import { useComponentTheme } from './useComponentTheme';
import { useKeyboardFocus } from './useKeyboardFocus';

interface ICheckboxProps extends IChoiceProps {
  checked?: boolean;
  /** Gets the state that the press asks for. */
  onChange?: (checked: boolean) => void;
}

export function Checkbox({ checked = false, onChange, inverted, ...props }: ICheckboxProps) {
  const theme = useComponentTheme('CheckBox', useColorMode(inverted));
  const [isFocused, focusHandlers] = useKeyboardFocus();
  const { check, ...look } = layered(
    theme.base,
    checked && theme.checked,
    isFocused && theme.focused,
    props.disabled && theme.disabled,
  );

  return (
    <ChoiceRow
      {...props}
      {...focusHandlers}
      look={look}
      role="checkbox"
      aria-checked={checked}
      onPress={() => onChange?.(!checked)}
    >
      <Icon
        name={check.name}
        size={check.size}
        color={check.color}
        style={{ marginLeft: check.margin.left, marginTop: check.margin.top }}
      />
    </ChoiceRow>
  );
}
