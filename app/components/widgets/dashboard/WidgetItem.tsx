import type { DashboardWidget } from 'app/services/dashboard/DashboardLayout';
import type { DashboardWidgetsGroupContext } from 'app/services/dashboard/DashboardWidgetsGroupContext';
import { DashboardWidgetsGroupDirection } from 'app/services/dashboard/DashboardWidgetsGroupDirection';
import { DashboardWidgetComponent } from './DashboardWidgetComponent';

interface IWidgetItemProps extends DashboardWidget {
  index: number;
  totalWidgets: number;
  context: DashboardWidgetsGroupContext;
  loadAll?: () => void;
  testID?: string;
}

/** One entry of the home's header or body. */
export function WidgetItem({ index, totalWidgets, loadAll, testID = 'WidgetItem', ...widget }: IWidgetItemProps) {
  const groupInfo = {
    context: widget.context,
    total: totalWidgets,
    current: index,
    direction: DashboardWidgetsGroupDirection.Row,
    amount: 1,
  };
  return <DashboardWidgetComponent {...widget} groupInfo={groupInfo} reload={loadAll} testID={testID} />;
}
