import { Color } from 'mobile-ui/colors/Color';
import { useOnLayout } from 'mobile-ui/hooks/useOnLayout';
import { StyleSheet, View } from 'react-native';
import { ChartPlot } from './ChartPlot';
import { X_AXIS_HEIGHT } from './chartConstants';
import type { IChartOptions, LineChartDataset, LineChartProps } from './chartTypes';
import { Bezier } from './geometry/Bezier';
import { type ChartLayout, chartLayout } from './geometry/chartLayout';
import { extractRanges } from './geometry/extractRanges';
import { selectionLayout } from './geometry/selectionLayout';
import { LinearChartXAxes } from './LinearChartXAxes';
import { LinearChartYAxes } from './LinearChartYAxes';
import { LineChartLine } from './LineChartLine';
import { spokenSummary } from './spokenSummary';

const NO_LINES: readonly LineChartDataset[] = [];
const NO_AXES: IChartOptions = { xAxis: { hide: true }, yAxis: { hide: true } };

/** Smoothed lines on one shared scale, as wide as the room that the chart is given. */
export function LineChart({
  dataset = NO_LINES,
  height = 80,
  options = NO_AXES,
  containerStyle,
  horizontalLine,
  verticalLine,
  accessibilityLabel,
  ...plotProps
}: LineChartProps) {
  const [{ width = 0 }, onLayout] = useOnLayout();
  const isDotMode = plotProps.renderDot !== undefined;
  const layout = chartLayout(width, height, options, isDotMode);
  const lines = drawLines(dataset, layout);
  const { xAxis, yAxis } = extractRanges(dataset, options, width, height);
  const valueSpan = Math.max(0, ...lines.flatMap(({ pointPositions }) => pointPositions.map(([, y]) => y)));
  // A selected column may rise above the plot.
  const spacerHeight = Math.max(0, ...lines.map((line) => Math.abs(selectionLayout(line, isDotMode)?.top ?? 0)));

  return (
    <View testID={plotProps.testID} style={[styles.chart, containerStyle]}>
      <View testID="chart-spacer" style={[styles.growing, { height: spacerHeight }]} />
      <View testID="chart-measure" style={[styles.growing, styles.horizontalHairline]} onLayout={onLayout} />
      <View style={[styles.growing, styles.row, { height }]}>
        <LinearChartYAxes
          axes={yAxis}
          span={valueSpan || layout.plot.height}
          textOptions={options.yAxis?.textOptions}
        />
        <LineChartLine line={verticalLine} style={[styles.verticalHairline, xAxis && styles.aboveXAxis]} />
        <View style={{ width: layout.plot.width }}>
          <ChartPlot
            {...plotProps}
            lines={lines}
            layout={layout}
            summary={accessibilityLabel ?? spokenSummary(dataset)}
          />
          {!isDotMode && <LineChartLine line={horizontalLine} style={styles.horizontalHairline} />}
          <LinearChartXAxes axes={xAxis} width={layout.plot.width} textOptions={options.xAxis?.textOptions} />
        </View>
      </View>
    </View>
  );
}

function drawLines(dataset: readonly LineChartDataset[], { isDrawable, pathBox, isDotMode }: ChartLayout) {
  if (!isDrawable) return [];
  return Bezier.draw(dataset, pathBox.width, pathBox.height, isDotMode) ?? [];
}

const styles = StyleSheet.create({
  chart: { backgroundColor: Color.White },
  growing: { flexGrow: 1 },
  row: { flexDirection: 'row' },
  horizontalHairline: { height: StyleSheet.hairlineWidth },
  verticalHairline: { width: StyleSheet.hairlineWidth },
  aboveXAxis: { marginBottom: X_AXIS_HEIGHT },
});
