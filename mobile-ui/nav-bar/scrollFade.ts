import type { Animated } from 'react-native';

export interface INavBarAnimation {
  /** The vertical scroll offset of the screen's content. */
  value: Animated.Value;
  from?: number;
  to: number;
}

// Screen readers on phones skip a view of opacity 0, and iOS gives it no touches. This much
// counts as visible, but nobody sees it.
const UNSEEN = 0.011;

/** Two opacities that follow the scroll without any redraw. A layer that takes no touches can fade in from 0. */
export function scrollFade({ value, from = 0, to }: INavBarAnimation, fadeInFrom = UNSEEN) {
  // Screens take `to` from a measure, which is 0 before the first layout.
  const inputRange = [from, Math.max(to, from + 1)];
  return {
    fadeIn: value.interpolate({ inputRange, outputRange: [fadeInFrom, 1], extrapolate: 'clamp' }),
    fadeOut: value.interpolate({ inputRange, outputRange: [1, UNSEEN], extrapolate: 'clamp' }),
  };
}
