/*
 * Draws an on/off switch as a touchable track with a thumb that slides inside it. Position and
 * colour follow `value`, which the parent owns: a press only reports the opposite value through
 * `onValueChange`, and the thumb stays put until the parent passes that value back. Props that the
 * signature does not name are dropped.
 */
import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { unit } from 'mobile-ui/grid/unit';
import { hitSlopFor } from 'mobile-ui/touchable/hitSlopFor';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Animated, StyleSheet, type SwitchProps } from 'react-native';

const WIDTH = unit(6);
const HEIGHT = unit(3.5);
const INSET = 2;
const DURATION_MS = 200;

/** The browser's stock switch is too small for a thumb and does not move, so this one is drawn like a phone's. */
export function PlatformSwitch({
  value = false,
  onValueChange,
  disabled,
  trackColor,
  thumbColor,
  style,
  testID,
  accessibilityLabel,
  'aria-label': ariaLabel,
  'aria-labelledby': labelledBy,
}: SwitchProps) {
  // The track and the thumb both lose two insets, so these cancel out: (WIDTH - 4) - (HEIGHT - 4)
  // leaves WIDTH - HEIGHT as the thumb's way from one end to the other.
  const translateX = useTransitionTo(value ? WIDTH - HEIGHT : 0, { duration: DURATION_MS });
  const backgroundColor = (value ? trackColor?.true : trackColor?.false) ?? undefined;

  return (
    <Touchable
      role="switch"
      aria-checked={value}
      aria-label={ariaLabel ?? accessibilityLabel}
      aria-labelledby={labelledBy}
      disabled={disabled}
      activeOpacity={1}
      hitSlop={hitSlopFor(HEIGHT)}
      testID={testID}
      style={[styles.track, { backgroundColor }, disabled && styles.disabled, style]}
      onPress={() => onValueChange?.(!value)}
    >
      <Animated.View style={[styles.thumb, { backgroundColor: thumbColor, transform: [{ translateX }] }]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  track: { width: WIDTH, height: HEIGHT, padding: INSET, borderRadius: HEIGHT / 2, outlineOffset: INSET },
  thumb: {
    width: HEIGHT - 2 * INSET,
    height: HEIGHT - 2 * INSET,
    borderRadius: HEIGHT / 2,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.25)',
  },
  disabled: { opacity: 0.5 },
});
