import { WIDGET_MARGIN_BOTTOM, WIDGET_MARGIN_HORIZONTAL } from 'app/components/widgets/frame/widgetLayout';
import { DashboardWidgetsGroupDirection } from 'app/services/dashboard/DashboardWidgetsGroupDirection';
import type { GroupInfo } from './IWidgetProps';

const MARGINS = { marginHorizontal: WIDGET_MARGIN_HORIZONTAL, marginBottom: WIDGET_MARGIN_BOTTOM };

/** Tiles side by side get their spacing from the group. One across the whole width has to bring its own. */
export const marginsWhenAlone = ({ direction }: GroupInfo) =>
  direction === DashboardWidgetsGroupDirection.Row ? MARGINS : undefined;
