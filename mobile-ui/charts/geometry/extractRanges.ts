import { CHART_MIN_PIXEL_BETWEEN_LABELS } from 'mobile-ui/charts/chartConstants';
import type { IAxisLabel, IAxisOptions, IChartOptions, Point } from 'mobile-ui/charts/chartTypes';
import { dataRange } from './dataRange';

/** The labels of both axes, left to right and top to bottom. A hidden axis has none. */
export function extractRanges(
  dataset: readonly { points: readonly Point[] }[],
  options: IChartOptions | undefined,
  width: number,
  height: number,
) {
  const points = dataset.flatMap((line) => line.points);
  const xValues = points.map(([x]) => x);
  const yValues = points.map(([, y]) => y);
  return {
    xAxis: processAxis(xValues, options?.xAxis, width, 'rising'),
    yAxis: processAxis(yValues, options?.yAxis, height, 'falling'),
  };
}

function processAxis(
  values: readonly number[],
  axis: IAxisOptions | undefined,
  size: number,
  order: 'rising' | 'falling',
): IAxisLabel[] | undefined {
  if (axis?.hide) return undefined;
  const { smallest, largest } = dataRange(values);
  const gaps = (axis?.range ?? Math.floor(size / CHART_MIN_PIXEL_BETWEEN_LABELS)) - 1;
  if (gaps < 1) return [{ position: 0, value: smallest }];

  return Array.from({ length: gaps + 1 }, (_, index) => ({
    position: (size / gaps) * index,
    value: smallest + ((largest - smallest) * (order === 'rising' ? index : gaps - index)) / gaps,
  }));
}
