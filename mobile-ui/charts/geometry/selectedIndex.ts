import type { LineChartDataset } from 'mobile-ui/charts/chartTypes';
import { nearestIndex } from './nearestIndex';

/** Which of the line's points is selected; -1 when none is, also when the selection is a place in pixels. */
export function selectedIndex({ points, selected }: LineChartDataset): number {
  if (!selected || points.length === 0) return -1;
  const [x, y] = selected.point;
  const along = (axis: 0 | 1) => points.map((point) => point[axis]);
  if (x === 'auto') return y === 'auto' ? 0 : nearestIndex(along(1), y);
  return y === 'auto' ? nearestIndex(along(0), x) : -1;
}
