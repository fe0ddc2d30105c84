import { View } from 'react-native';
import { ChoiceRow, type IChoiceProps } from './ChoiceRow';
import { layered } from './themes/layered';
import { useColorMode } from './useColorMode';
import { useComponentTheme } from './useComponentTheme';
import { useKeyboardFocus } from './useKeyboardFocus';

interface IRadioProps extends IChoiceProps {
  selected?: boolean;
  onSelect?: () => void;
}

export function Radio({ selected = false, onSelect, inverted, ...props }: IRadioProps) {
  const theme = useComponentTheme('Radio', useColorMode(inverted));
  const [isFocused, focusHandlers] = useKeyboardFocus();
  const { outer, indicator, ...look } = layered(
    theme.base,
    selected && theme.selected,
    isFocused && theme.focused,
    props.disabled && theme.disabled,
  );
  const { border, ...dot } = indicator;

  return (
    <ChoiceRow
      {...props}
      {...focusHandlers}
      look={{ ...look, ...outer }}
      role="radio"
      aria-checked={selected}
      onPress={onSelect}
    >
      <View style={[dot, { borderRadius: border.radius }]} />
    </ChoiceRow>
  );
}
