import { Color } from 'mobile-ui/colors/Color';
import { StyleSheet, View } from 'react-native';
import { ChartDots } from './ChartDots';
import { ChartSurface } from './ChartSurface';
import type { DrawnLine, LineChartProps } from './chartTypes';
import type { ChartLayout } from './geometry/chartLayout';
import { PointSelector } from './PointSelector';
import { SelectedItem } from './SelectedItem';

interface IChartPlotProps extends LineChartProps {
  lines: readonly DrawnLine[];
  layout: ChartLayout;
  summary: string;
}

export function ChartPlot({
  lines,
  layout,
  summary,
  BackgroundChart,
  renderDot,
  renderDotHorizontalLine,
  renderSelectedDotContent,
  onSelectPoint,
  testID,
  ...surfaceProps
}: IChartPlotProps) {
  const { plot, isDotMode } = layout;
  const linesWithPoints = lines.filter(({ points }) => points.length > 0);
  const selectableLine = linesWithPoints.find(({ selected }) => selected) ?? linesWithPoints[0];
  const dotProps = { renderDot, renderDotHorizontalLine, testID, plotHeight: plot.height };

  return (
    <View style={[styles.plot, plot]}>
      {BackgroundChart && (
        <View style={styles.background}>
          <BackgroundChart width={plot.width} />
        </View>
      )}
      {lines.length > 0 && <ChartSurface {...surfaceProps} lines={lines} layout={layout} />}
      {onSelectPoint && selectableLine ? (
        <PointSelector label={summary} line={selectableLine} onSelectPoint={onSelectPoint} />
      ) : (
        // Beside the dots: around them, it would keep a screen reader from the dots that can be pressed.
        <View accessible role="img" aria-label={summary} style={StyleSheet.absoluteFill} />
      )}
      {isDotMode && lines.map((line) => <ChartDots key={line.key} {...dotProps} line={line} />)}
      {lines.map((line) => (
        <SelectedItem
          key={line.key}
          line={line}
          isDotMode={isDotMode}
          renderSelectedDotContent={renderSelectedDotContent}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  plot: { flexGrow: 1 },
  background: { position: 'absolute', inset: 0, backgroundColor: Color.Grays[300] },
});
