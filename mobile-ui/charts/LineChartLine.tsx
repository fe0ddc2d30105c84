import { Color } from 'mobile-ui/colors/Color';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { GuideLine } from './chartTypes';

interface ILineChartLineProps {
  line?: GuideLine;
  style: StyleProp<ViewStyle>;
}

export function LineChartLine({ line, style }: ILineChartLineProps) {
  if (!line) return null;
  if (typeof line === 'object') return line;
  return <View style={[style, { backgroundColor: line === true ? Color.Grays[600] : line }]} />;
}
