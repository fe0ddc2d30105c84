import type { ComponentType, ReactElement, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { SvgProps } from 'react-native-svg';

export type Point = readonly [x: number, y: number];

export interface IChartSelection {
  /** Two numbers are a place in pixels. [x, "auto"] is the point nearest to x, and ["auto", "auto"] the first point. */
  point: readonly [x: number | 'auto', y: number | 'auto'];
  /** The column's colour, in hex. */
  color: string;
  /** The marker's colour. */
  dotColor?: string;
  label?: string;
}

export interface LineChartDataset {
  key: string;
  /** Spoken, not drawn. */
  name: string;
  showDots?: boolean;
  colors: { path: string; dots?: string };
  points: readonly Point[];
  selected?: IChartSelection;
}

export interface ILineDrawing {
  /** Each point's place in the path box, in pixels. */
  pointPositions: Point[];
  /** The path around the area under the line. */
  draw: string;
  /** The path of the line alone, without the edges that close that area. */
  curve: string;
}

export type DrawnLine = LineChartDataset & ILineDrawing;

export interface IAxisOptions {
  hide?: boolean;
  /** The number of labels. By default as many as fit. */
  range?: number;
  textOptions?: { color?: string; size?: number };
}

export interface IChartOptions {
  xAxis?: IAxisOptions;
  yAxis?: IAxisOptions;
}

export interface IAxisLabel {
  position: number;
  value: number;
}

/** `true` for a grey hairline, a colour for a hairline of that colour, or an element to draw in its place. */
export type GuideLine = boolean | string | ReactElement | null;

export interface LineChartProps extends Omit<SvgProps, 'height' | 'children'> {
  dataset?: readonly LineChartDataset[];
  /** The height of the plot with the labels under it. */
  height?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** Without them the chart has no axes. */
  options?: IChartOptions;
  horizontalLine?: GuideLine;
  verticalLine?: GuideLine;
  renderSelectedDotContent?: (line: DrawnLine) => ReactNode;
  /** Switches to dot mode: its elements stand at the points, and a selection's label shows in a bubble. */
  renderDot?: (point: Point) => ReactNode;
  /** In dot mode, what stands under the plot below each point. */
  renderDotHorizontalLine?: (point: Point) => ReactNode;
  BackgroundChart?: ComponentType<{ width: number }>;
  /** The lines whose fill takes their colour; the others get a white one. By default all. */
  enableGradientColorKeys?: readonly string[];
  /** Replaces the spoken summary of the data. */
  accessibilityLabel?: string;
  /** Lets a tap, the arrow keys or a screen reader's swipe choose a point. Show it with the line's `selected`. */
  onSelectPoint?: (point: Point, line: LineChartDataset) => void;
}
