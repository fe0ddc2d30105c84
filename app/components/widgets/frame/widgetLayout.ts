import { unit } from 'mobile-ui/grid/unit';

export const WIDGET_MARGIN_TOP = unit(1);
export const WIDGET_MARGIN_BOTTOM = unit(2);
export const WIDGET_MARGIN_HORIZONTAL = unit(2);
/** Between the widgets of a group. */
export const WIDGET_SPACE_BETWEEN = unit(1);
