import type { DimensionValue } from 'react-native';
import { type IPlaceholderShapeProps, PlaceholderShape } from './PlaceholderShape';

interface IPlaceholderSquareProps extends IPlaceholderShapeProps {
  width?: DimensionValue;
  height?: DimensionValue;
}

export function PlaceholderSquare({ width, height, colors, style }: IPlaceholderSquareProps) {
  return <PlaceholderShape colors={colors} style={[{ width, height }, style]} />;
}
