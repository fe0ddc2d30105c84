import { useReducedMotion } from 'app/hooks/useReducedMotion';
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { ANIMATION_DURATION, ANIMATION_EASING } from './editingMeasures';

/**
 * For what slides in with editing: `progress` runs from 0 to 1 and may drive layout.
 * Draw nothing unless `isInSight`, or keyboards and screen readers find it beyond the edge.
 */
export function useEditingSlide(isEditing: boolean) {
  const duration = useReducedMotion() ? 0 : ANIMATION_DURATION;
  const [progress] = useState(() => new Animated.Value(0));
  const [isInSight, setIsInSight] = useState(isEditing);
  if (isEditing && !isInSight) setIsInSight(true);

  useEffect(() => {
    if (!isInSight) return;
    const toValue = isEditing ? 1 : 0;
    const slide = Animated.timing(progress, { toValue, duration, easing: ANIMATION_EASING, useNativeDriver: false });
    slide.start(({ finished }) => finished && setIsInSight(isEditing));
    return () => slide.stop();
  }, [progress, isEditing, isInSight, duration]);

  return { progress, isInSight };
}
