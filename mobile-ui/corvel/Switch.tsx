import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { hitSlopFor } from 'mobile-ui/touchable/hitSlopFor';
import { Animated, StyleSheet } from 'react-native';
import { Touchable } from './Touchable';
import { baseTokens } from './tokens/baseTokens';
import { useColorMode } from './useColorMode';
import { useComponentTheme } from './useComponentTheme';

interface ISwitchProps {
  value: boolean;
  onValueChange?: (value: boolean) => void;
  accessibilityLabel: string;
  disabled?: boolean;
  testID?: string;
}

const THUMB = 20;
const INSET = 3;

export function Switch({ value, onValueChange, ...props }: ISwitchProps) {
  const whenOff = useComponentTheme('Switch', useColorMode())[props.disabled ? 'disabled' : 'enabled'];
  const { backgroundColor, color, opacity } = value ? whenOff.active : whenOff;
  const translateX = useTransitionTo(value ? THUMB : 0, { duration: baseTokens.animation.durations.fast });

  return (
    <Touchable
      {...props}
      role="switch"
      aria-checked={value}
      hitSlop={hitSlopFor(THUMB + 2 * INSET)}
      style={[styles.track, { backgroundColor, opacity }]}
      onPress={() => onValueChange?.(!value)}
    >
      <Animated.View style={[styles.thumb, { backgroundColor: color, transform: [{ translateX }] }]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  track: { width: 2 * (THUMB + INSET), padding: INSET, borderRadius: baseTokens.radii.circular, outlineOffset: 2 },
  thumb: { width: THUMB, height: THUMB, borderRadius: baseTokens.radii.circular },
});
