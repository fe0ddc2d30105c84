import { type Rect, useSafeAreaFrame } from 'react-native-safe-area-context';

/** The frame of the app's root view. */
export function useScreenDimensions(): Rect {
  return useSafeAreaFrame();
}
