import { WidgetItem } from 'app/components/widgets/dashboard/WidgetItem';
import { NotificationBell } from 'app/screens/notification-feed/bell/NotificationBell';
import type { DashboardWidget } from 'app/services/dashboard/DashboardLayout';
import { DashboardWidgetsGroupContext } from 'app/services/dashboard/DashboardWidgetsGroupContext';
import { HeaderFrame } from './HeaderFrame';

interface IHeaderWidgetProps {
  widgets?: DashboardWidget[];
  loadAll: () => void;
  testID: string;
}

export function HeaderWidget({ widgets = [], loadAll, testID }: IHeaderWidgetProps) {
  return (
    <HeaderFrame bell={<NotificationBell testID={`${testID}-notification`} />} testID={testID}>
      {widgets.map((widget, index) => (
        <WidgetItem
          key={`widget-${widget.id}`}
          {...widget}
          index={index}
          totalWidgets={widgets.length}
          context={DashboardWidgetsGroupContext.Header}
          loadAll={loadAll}
          testID={`${testID}-widget-${widget.id}`}
        />
      ))}
    </HeaderFrame>
  );
}
