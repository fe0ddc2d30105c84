import { Color } from 'mobile-ui/colors/Color';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { ADJUSTABLE } from 'mobile-ui/slider/ADJUSTABLE';
import { type GestureResponderEvent, Platform, StyleSheet, View } from 'react-native';
import type { DrawnLine, LineChartDataset, Point } from './chartTypes';
import { nearestIndex } from './geometry/nearestIndex';
import { selectedIndex } from './geometry/selectedIndex';
import { plainNumber } from './plainNumber';

interface IPointSelectorProps {
  label: string;
  line: DrawnLine;
  onSelectPoint: (point: Point, line: LineChartDataset) => void;
}

const STEP_BY_KEY: Record<string, number> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };

/** Lies unseen over the plot and works as a slider over the points of one line. */
export function PointSelector({ label, line, onSelectPoint }: IPointSelectorProps) {
  const index = selectedIndex(line);

  function select(pointIndex: number) {
    const point = line.points[pointIndex];
    if (point) onSelectPoint(point, line);
  }

  function selectNearest({ nativeEvent }: GestureResponderEvent) {
    const places = line.pointPositions.map(([x]) => x);
    select(nearestIndex(places, nativeEvent.locationX));
  }

  const step = (by: number) => select(index < 0 ? 0 : index + by);

  function onKeyDown(event: { key: string; preventDefault(): void }) {
    const by = STEP_BY_KEY[event.key];
    if (!by) return;
    event.preventDefault();
    step(by);
  }

  return (
    <View
      {...ADJUSTABLE}
      tabIndex={0}
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={line.points.length}
      aria-valuenow={index + 1}
      aria-valuetext={spokenPoint(line.points[index], line.selected?.label)}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
      {...(Platform.OS === 'web' && { onKeyDown })}
      onStartShouldSetResponder={() => true}
      onResponderRelease={selectNearest}
      style={styles.selector}
    />
  );
}

function spokenPoint(point: Point | undefined, label: string | undefined) {
  if (!point) return mobileUITranslation('CHART.NO_SELECTION');
  return label || mobileUITranslation('CHART.POINT', { x: plainNumber(point[0]), y: plainNumber(point[1]) });
}

const styles = StyleSheet.create({ selector: { position: 'absolute', inset: 0, outlineColor: Color.Primary } });
