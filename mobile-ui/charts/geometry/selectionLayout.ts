import {
  FIX_CHART_WIDTH_CROP,
  FIX_LABEL_WIDTH_CROP,
  SELECTED_TOP_PADDING,
  SELECTED_WIDTH,
  WIDTH_OFFSET_SELECTED_DOT,
} from 'mobile-ui/charts/chartConstants';
import type { DrawnLine } from 'mobile-ui/charts/chartTypes';
import { selectedIndex } from './selectedIndex';

/** Where a line's selected column and label bubble stand in the plot; nothing when no point is selected. */
export function selectionLayout(line: DrawnLine, isDotMode: boolean) {
  if (!line.selected) return undefined;
  const { point, label = '' } = line.selected;
  const index = selectedIndex(line);
  const [x, y] = line.pointPositions[index] ?? point;
  if (x === 'auto' || y === 'auto') return undefined;

  const centre = x + (isDotMode ? WIDTH_OFFSET_SELECTED_DOT : 2 * FIX_CHART_WIDTH_CROP);
  // At the last point the bubble would leave the chart, so it ends there instead of beginning there.
  const isLast = index >= 0 && index === line.points.length - 1;
  return {
    x,
    top: y - SELECTED_TOP_PADDING,
    columnLeft: centre - SELECTED_WIDTH / 2,
    bubbleLeft: centre - FIX_LABEL_WIDTH_CROP * (isLast ? 2 + label.length : 1),
  };
}
