import {
  CHART_FRAME_OFFSET,
  CHART_MIN_PIXEL_BETWEEN_LABELS,
  DOT_OFFSET,
  FIX_CHART_DOTS_HEIGHT_CROP,
  FIX_CHART_DOTS_WIDTH_CROP,
  FIX_CHART_HEIGHT_CROP,
  FIX_CHART_WIDTH_CROP,
  STROKE_WIDTH,
} from 'mobile-ui/charts/chartConstants';
import type { IAxisOptions, IChartOptions } from 'mobile-ui/charts/chartTypes';

interface ISize {
  width: number;
  height: number;
}

export type ChartLayout = ReturnType<typeof chartLayout>;

/** The plot that the axes leave, the box into which the points map, and the SVG surface that shows that box. */
export function chartLayout(width: number, height: number, options: IChartOptions, isDotMode: boolean) {
  const plot = { width: besideAxis(width, options.yAxis), height: besideAxis(height, options.xAxis) };
  const frame = isDotMode ? CHART_FRAME_OFFSET : 0;
  const crop = STROKE_WIDTH + FIX_CHART_HEIGHT_CROP;
  const surface = {
    width: plot.width - FIX_CHART_WIDTH_CROP,
    height: plot.height + crop + (isDotMode ? FIX_CHART_DOTS_HEIGHT_CROP : 0),
  };
  const view = {
    x: isDotMode ? FIX_CHART_WIDTH_CROP : 0,
    width: plot.width - crop - (isDotMode ? FIX_CHART_DOTS_HEIGHT_CROP + FIX_CHART_DOTS_WIDTH_CROP : 0),
    height: plot.height,
  };
  // Lines run through the centres of `renderDot`'s dots, or else just inside the surface, so that no end is cut off.
  const placement = isDotMode
    ? { ...DOT_OFFSET, scaleX: 1 }
    : { x: STROKE_WIDTH, y: STROKE_WIDTH, scaleX: view.width / plot.width };

  return {
    isDotMode,
    isDrawable: view.width > 0 && view.height > 0,
    plot,
    pathBox: { width: plot.width - frame, height: plot.height + frame },
    surface: { ...surface, viewBox: `${view.x} 0 ${view.width} ${view.height}` },
    pathTransform: transformFor(placement, view, surface),
  };
}

function besideAxis(size: number, axis: IAxisOptions | undefined) {
  return Math.max(0, axis?.hide ? size : size - CHART_MIN_PIXEL_BETWEEN_LABELS);
}

/** SVG zooms and centres the view box in the surface. This undoes that: the paths land at `placement`, in pixels. */
function transformFor(
  placement: { x: number; y: number; scaleX: number },
  view: ISize & { x: number },
  surface: ISize,
) {
  const zoom = Math.min(surface.width / view.width, surface.height / view.height);
  const x = view.x + view.width / 2 + (placement.x - surface.width / 2) / zoom;
  const y = view.height / 2 + (placement.y - surface.height / 2) / zoom;
  return `translate(${x} ${y}) scale(${placement.scaleX / zoom} ${1 / zoom})`;
}
