import { StyleSheet } from 'react-native';
import { AxisLabels, type IAxisProps } from './AxisLabels';
import { X_AXIS_HEIGHT } from './chartConstants';

export function LinearChartXAxes({ width, ...axis }: IAxisProps & { width: number }) {
  return <AxisLabels {...axis} style={[styles.row, { width }]} />;
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', height: X_AXIS_HEIGHT } });
