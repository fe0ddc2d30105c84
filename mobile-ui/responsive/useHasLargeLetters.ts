import { useWindowDimensions } from 'react-native';

/** Whether the phone's letters are so large that on a small screen two texts no longer fit beside each other. */
export function useHasLargeLetters(): boolean {
  return useWindowDimensions().fontScale > 1.3;
}
