import { useReducedMotion } from 'app/hooks/useReducedMotion';
import { HAS_NATIVE_DRIVER } from 'mobile-ui/animation/HAS_NATIVE_DRIVER';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

interface ILabelBubbleProps {
  label: string;
  top: number;
  left: number;
}

const SHOWN_MS = 3000;
const FADE_OUT_MS = 500;

/** Fades in when it is mounted, and out again by itself. */
export function LabelBubble({ label, top, left }: ILabelBubbleProps) {
  const isMotionReduced = useReducedMotion();
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    function fade(toValue: number, duration: number) {
      Animated.timing(opacity, {
        toValue,
        duration: isMotionReduced ? 0 : duration,
        easing: Easing.out(Easing.exp),
        useNativeDriver: HAS_NATIVE_DRIVER,
      }).start();
    }
    fade(1, SHOWN_MS);
    const timer = setTimeout(() => fade(0, FADE_OUT_MS), SHOWN_MS);
    return () => {
      clearTimeout(timer);
      opacity.stopAnimation();
    };
  }, [opacity, isMotionReduced]);

  return (
    <Animated.View aria-hidden style={[styles.room, { top, left, opacity }]}>
      <Text.Body3 align="center" style={styles.bubble}>
        {label}
      </Text.Body3>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // Reaches into the screen's margin, so that a label near the chart's end stays on one line.
  room: { position: 'absolute', right: -unit(2), zIndex: 1, alignItems: 'flex-start', pointerEvents: 'none' },
  bubble: {
    padding: unit(1),
    borderRadius: unit(0.75),
    backgroundColor: Color.White,
    boxShadow: `0 2px 15px ${Color.withOpacity(0.2, 'Grays', 1100)}`,
  },
});
