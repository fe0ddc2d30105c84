import { Color } from 'mobile-ui/colors/Color';
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, G, LinearGradient, Path, Stop, type SvgProps } from 'react-native-svg';
import { STROKE_WIDTH } from './chartConstants';
import type { DrawnLine } from './chartTypes';
import type { ChartLayout } from './geometry/chartLayout';

interface IChartSurfaceProps extends SvgProps {
  lines: readonly DrawnLine[];
  layout: ChartLayout;
  enableGradientColorKeys?: readonly string[];
}

const DOT_RADIUS = 2.5;

export function ChartSurface({ lines, layout, enableGradientColorKeys, ...svgProps }: IChartSurfaceProps) {
  const { plot, surface, pathTransform, isDotMode } = layout;
  // In the browser all charts of a page share one set of ids.
  const chartId = useId();
  const fillId = (key: string, index: number) => `line-chart-fill-${key}-${index}-${chartId}`.replace(/[^\w-]/g, '_');
  const fillColor = ({ key, colors }: DrawnLine) =>
    !enableGradientColorKeys || enableGradientColorKeys.includes(key) ? colors.path : Color.White;

  return (
    <View aria-hidden style={styles.surface}>
      <Svg {...surface} fill="none" {...svgProps}>
        {lines.map(({ key, curve, draw, colors, showDots = true, pointPositions }, index) => (
          <G key={fillId(key, index)} transform={pathTransform}>
            <Path d={curve} stroke={colors.path} strokeWidth={STROKE_WIDTH} strokeLinecap="round" />
            <Path d={draw} fill={`url(#${fillId(key, index)})`} />
            {showDots &&
              !isDotMode &&
              pointPositions.map(([x, y], pointIndex) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: two points may coincide, and a circle holds no state.
                <Circle key={pointIndex} cx={x} cy={y} r={DOT_RADIUS} fill={colors.dots ?? colors.path} />
              ))}
          </G>
        ))}
        <Defs>
          {lines.map((line, index) => (
            <LinearGradient
              key={fillId(line.key, index)}
              id={fillId(line.key, index)}
              gradientUnits="userSpaceOnUse"
              x1={plot.width}
              y1={0.5}
              x2={plot.width}
              y2={plot.height}
            >
              <Stop offset={0} stopColor={fillColor(line)} stopOpacity={isDotMode ? 0 : 0.5} />
              <Stop offset={1} stopColor={fillColor(line)} stopOpacity={0} />
            </LinearGradient>
          ))}
        </Defs>
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ surface: { position: 'absolute', top: 0, left: 0 } });
