import { unit } from 'mobile-ui/grid/unit';

/** The room that a shown axis takes, and that each of its labels needs. */
export const CHART_MIN_PIXEL_BETWEEN_LABELS = 35;
export const TEXT_HEIGHT = unit(1.2);
export const X_AXIS_HEIGHT = 30;
export const STROKE_WIDTH = 3;

/** The box around what `renderDot` draws, and how far its centre lies from the point's place in the path box. */
export const DOT_SIZE = unit(3);
export const DOT_OFFSET = { x: 10, y: 6 };

/** These corrections keep the edges of the drawing from cropping lines and dots. */
export const FIX_CHART_WIDTH_CROP = 1;
export const FIX_CHART_HEIGHT_CROP = 4;
export const FIX_CHART_DOTS_WIDTH_CROP = unit(0.5);
export const FIX_CHART_DOTS_HEIGHT_CROP = unit(2);
export const CHART_FRAME_OFFSET = unit(3);

export const SELECTED_WIDTH = unit(6);
export const SELECTED_BORDER_RADIUS = unit(2);
/** From the top of the selected column to its point. */
export const SELECTED_TOP_PADDING = unit(6.3);
export const WIDTH_OFFSET_SELECTED_DOT = DOT_OFFSET.x;
/** About the width of one character in the label bubble. */
export const FIX_LABEL_WIDTH_CROP = 6;
