import { useWindowDimensions } from 'react-native';
import type { Rect } from 'react-native-safe-area-context';

/** The root view fills the window. The safe-area package measures it only once, and a window can be resized. */
export function useScreenDimensions(): Rect {
  const { width, height } = useWindowDimensions();
  return { x: 0, y: 0, width, height };
}
