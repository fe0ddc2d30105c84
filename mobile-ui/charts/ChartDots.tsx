import { unit } from 'mobile-ui/grid/unit';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { DOT_OFFSET, DOT_SIZE } from './chartConstants';
import type { DrawnLine, LineChartProps } from './chartTypes';

interface IChartDotsProps extends Pick<LineChartProps, 'renderDot' | 'renderDotHorizontalLine' | 'testID'> {
  line: DrawnLine;
  plotHeight: number;
}

// Wider than a dot: phones break a word that does not fit its box, where the browser lets it stick out.
const CAPTION_WIDTH = unit(6);
const CAPTION_SHIFT = 5 + (CAPTION_WIDTH - DOT_SIZE) / 2;

/** What `renderDot` draws at the points of a line, and `renderDotHorizontalLine` under the plot below each of them. */
export function ChartDots({ line, plotHeight, renderDot, renderDotHorizontalLine, testID = 'chart' }: IChartDotsProps) {
  return line.points.map((point, index) => {
    const [x, y] = line.pointPositions[index] ?? point;
    const top = y + DOT_OFFSET.y - DOT_SIZE / 2;
    const left = x + DOT_OFFSET.x - DOT_SIZE / 2;
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: two points may coincide, so their order is their identity.
      <Fragment key={index}>
        <View testID={`${testID}-dot-container`} style={[styles.frame, { top, left }]}>
          {renderDot?.(point)}
        </View>
        {renderDotHorizontalLine && (
          <View
            testID={`${testID}-dot-horizontal-line-container`}
            style={[styles.frame, { top: plotHeight + unit(1), left: left - CAPTION_SHIFT, width: CAPTION_WIDTH }]}
          >
            {renderDotHorizontalLine(point)}
          </View>
        )}
      </Fragment>
    );
  });
}

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    zIndex: 1,
    width: DOT_SIZE,
    height: DOT_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
});
