import { useReducedMotion } from 'app/hooks/useReducedMotion';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, type EasingFunction } from 'react-native';
import { HAS_NATIVE_DRIVER } from './HAS_NATIVE_DRIVER';

interface ITransition {
  duration: number;
  easing?: EasingFunction;
  /** The starting value; by default the first target. */
  from?: number;
  onEnd?: (reached: number) => void;
  /** `false` for a value that drives sizes or places, which the native driver cannot move. */
  useNativeDriver?: boolean;
}

/** A value for opacity or transforms that glides to `target` on each change, or jumps when less motion is asked for. */
export function useTransitionTo(
  target: number,
  { duration, easing, from = target, onEnd, useNativeDriver = HAS_NATIVE_DRIVER }: ITransition,
): Animated.Value {
  const isMotionReduced = useReducedMotion();
  const [value] = useState(() => new Animated.Value(from));

  const start = useEffectEvent((toValue: number) => {
    const timing = { toValue, duration: isMotionReduced ? 0 : duration, easing, useNativeDriver };
    Animated.timing(value, timing).start(({ finished }) => finished && onEnd?.(toValue));
  });

  useEffect(() => {
    start(target);
    return () => value.stopAnimation();
  }, [target, value]);

  return value;
}
