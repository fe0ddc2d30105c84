import { useReducedMotion } from 'app/hooks/useReducedMotion';
import { HAS_NATIVE_DRIVER } from 'mobile-ui/animation/HAS_NATIVE_DRIVER';
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

/** A value for opacity or transforms that loops from 0 to 1. It rests at 0 when less motion is asked for. */
export function useLoop(duration: number): Animated.Value {
  const isMotionReduced = useReducedMotion();
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (isMotionReduced) return progress.setValue(0);
    const timing = { toValue: 1, duration, easing: Easing.linear, useNativeDriver: HAS_NATIVE_DRIVER };
    const loop = Animated.loop(Animated.timing(progress, { ...timing, isInteraction: false }));
    loop.start();
    return () => loop.stop();
  }, [progress, duration, isMotionReduced]);

  return progress;
}
