import { useWindowDimensions } from 'react-native';

/** A label or a title stands on one line. With larger letters it may take a second one, and what holds it grows. */
export function useLabelLines(): number {
  return useWindowDimensions().fontScale > 1 ? 2 : 1;
}
