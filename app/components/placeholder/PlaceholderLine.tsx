import { unit } from 'mobile-ui/grid/unit';
import { type DimensionValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PlaceholderShape } from './PlaceholderShape';

interface IPlaceholderLineProps {
  width?: DimensionValue;
  /** Only the greatest height: the line grows into the free room of its parent, which must have some. */
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
}

export function PlaceholderLine({ width = '100%', height = 10, style }: IPlaceholderLineProps) {
  return <PlaceholderShape style={[styles.line, { width, maxHeight: height }, style]} />;
}

const styles = StyleSheet.create({ line: { flex: 1, marginBottom: unit(1), borderRadius: 5 } });
