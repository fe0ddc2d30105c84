import type { Animated } from 'react-native';

interface IColorRanges {
  inputRange: number[];
  outputColorRange: string[];
}

/** Mixes red, green, blue and alpha one by one, and holds the end colours beyond the range. */
export function interpolateColors(value: Animated.Value, { inputRange, outputColorRange }: IColorRanges) {
  return value.interpolate<string>({ inputRange, outputRange: outputColorRange, extrapolate: 'clamp' });
}
