import type { StyleProp, ViewStyle } from 'react-native';

/** Drawings are square, and `width` gives their size. */
export interface IDrawingProps {
  width?: number;
  height?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}
