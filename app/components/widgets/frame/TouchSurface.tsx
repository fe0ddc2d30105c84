import { READ_BY_PARTS } from 'mobile-ui/layout/READ_BY_PARTS';
import { Touchable, type TouchableProps } from 'mobile-ui/touchable/Touchable';

/**
 * Lets the whole of a card take a press although it holds buttons. A screen reader cannot reach a button inside a
 * button, so it skips this surface: one of the buttons inside must do the same as `onPress`.
 */
export function TouchSurface({ disabled, onPress, activeOpacity, ...props }: TouchableProps) {
  return (
    <Touchable
      {...props}
      onPress={disabled ? undefined : onPress}
      activeOpacity={disabled ? 1 : activeOpacity}
      behavior="opacity"
      role="none"
      accessible={false}
      tabIndex={-1}
      {...READ_BY_PARTS}
    />
  );
}
