import type { StyleProp, ViewStyle } from 'react-native';
import { PlaceholderShape } from './PlaceholderShape';

interface IPlaceholderCircleProps {
  diameter: number;
  style?: StyleProp<ViewStyle>;
}

export function PlaceholderCircle({ diameter, style }: IPlaceholderCircleProps) {
  return <PlaceholderShape style={[{ width: diameter, height: diameter, borderRadius: diameter / 2 }, style]} />;
}
