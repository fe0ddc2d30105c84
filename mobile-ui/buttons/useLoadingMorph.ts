import { useReducedMotion } from 'app/hooks/useReducedMotion';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { ButtonVariants } from './ButtonVariants';

const WIDTH_MS = 250;
const FILL_MS = 400;
const BORDER_MS = 200;
const LABEL_MS = 300;
const SLOW_LABEL_MS = 450;

const createValues = () => ({
  width: new Animated.Value(1),
  fill: new Animated.Value(1),
  border: new Animated.Value(1),
  label: new Animated.Value(1),
});

/** Four values that stand at 1 for the button at rest and at 0 for the bare spinner. */
export function useLoadingMorph(loading: boolean, disabled: boolean, variant: ButtonVariants) {
  const isMotionReduced = useReducedMotion();
  const [values] = useState(createValues);
  const [showLoading, setShowLoading] = useState(false);
  const hasMorphed = useRef(false);
  // A disabled button starts no spinner, but one that spins already still stops when the work ends.
  const wantsSpinner = loading && (showLoading || !disabled);

  const createMorph = useEffectEvent((toSpinner: boolean) => {
    const pace = isMotionReduced ? 0 : 1;
    const glide = (value: Animated.Value, duration: number, delay = 0) =>
      Animated.timing(value, {
        toValue: toSpinner ? 0 : 1,
        duration: duration * pace,
        delay: delay * pace,
        easing: Easing.linear,
        useNativeDriver: false,
      });
    return Animated.parallel([
      glide(values.width, WIDTH_MS),
      glide(values.fill, FILL_MS),
      glide(values.border, BORDER_MS, toSpinner ? WIDTH_MS : 0),
      glide(values.label, toSpinner && variant !== ButtonVariants.Light ? SLOW_LABEL_MS : LABEL_MS),
    ]);
  });

  useEffect(() => {
    if (!wantsSpinner && !hasMorphed.current) return;
    hasMorphed.current = true;
    const morph = createMorph(wantsSpinner);
    morph.start();
    const frame = requestAnimationFrame(() => setShowLoading(wantsSpinner));
    return () => {
      cancelAnimationFrame(frame);
      morph.stop();
    };
  }, [wantsSpinner]);

  return { showLoading, values };
}
