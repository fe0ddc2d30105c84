import { useReducedMotion } from 'app/hooks/useReducedMotion';
import { HAS_NATIVE_DRIVER } from 'mobile-ui/animation/HAS_NATIVE_DRIVER';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

interface IBottomBarIndicatorProps {
  index: number;
  cellWidth: number;
  color: string;
}

/** The line above the focused tab. */
export function BottomBarIndicator({ index, cellWidth, color }: IBottomBarIndicatorProps) {
  const isMotionReduced = useReducedMotion();
  const [position] = useState(() => new Animated.Value(index));

  useEffect(() => {
    if (isMotionReduced) return position.setValue(index);
    const spring = Animated.spring(position, {
      toValue: index,
      speed: 16,
      bounciness: 4,
      useNativeDriver: HAS_NATIVE_DRIVER,
    });
    spring.start();
    return () => spring.stop();
  }, [index, isMotionReduced, position]);

  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [0, cellWidth] });
  return (
    <Animated.View aria-hidden style={[styles.strip, { width: cellWidth, transform: [{ translateX }] }]}>
      <View style={[styles.line, { backgroundColor: color }]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: 0, left: 0, alignItems: 'center', pointerEvents: 'none' },
  line: { width: 60, height: 2, borderRadius: 1 },
});
