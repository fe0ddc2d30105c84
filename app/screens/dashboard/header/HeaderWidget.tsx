import { WidgetItem } from 'app/components/widgets/dashboard/WidgetItem';
import { NotificationBell } from 'app/screens/notification-feed/bell/NotificationBell';
import type { DashboardWidget } from 'app/services/dashboard/DashboardLayout';
import { DashboardWidgetsGroupContext } from 'app/services/dashboard/DashboardWidgetsGroupContext';
import { currentUserSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { HeaderFrame } from './HeaderFrame';

interface IHeaderWidgetProps {
  widgets?: DashboardWidget[];
  loadAll: () => void;
  testID: string;
}

export function HeaderWidget({ widgets = [], loadAll, testID }: IHeaderWidgetProps) {
  // A visitor has no feed, and would be told that it failed to load.
  const hasFeed = useAppSelector((state) => Boolean(currentUserSelector(state)));
  return (
    <HeaderFrame bell={hasFeed && <NotificationBell testID={`${testID}-notification`} />} testID={testID}>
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
