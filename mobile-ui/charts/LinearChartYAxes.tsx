import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet } from 'react-native';
import { AxisLabels, type IAxisProps } from './AxisLabels';
import { CHART_MIN_PIXEL_BETWEEN_LABELS, TEXT_HEIGHT } from './chartConstants';

interface ILinearChartYAxesProps extends IAxisProps {
  /** From the highest point down to the lowest, in pixels: the first and the last label stand level with them. */
  span: number;
}

const LABEL_HEIGHT = unit(3);

export function LinearChartYAxes({ span, ...axis }: ILinearChartYAxesProps) {
  return <AxisLabels {...axis} style={[styles.column, { minHeight: span + LABEL_HEIGHT }]} />;
}

const styles = StyleSheet.create({
  column: { width: CHART_MIN_PIXEL_BETWEEN_LABELS, alignSelf: 'flex-start', marginTop: -TEXT_HEIGHT },
});
