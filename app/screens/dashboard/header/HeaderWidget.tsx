import { WidgetItem } from 'app/components/widgets/dashboard/WidgetItem';
import { useTranslation } from 'app/config/translations/useTranslation';
import { Deeplinks } from 'app/navigation/deep-links/Deeplinks';
import { DEEPLINK_PROTOCOL } from 'app/navigation/deep-links/protocols';
import { NotificationBell } from 'app/screens/notification-feed/bell/NotificationBell';
import type { DashboardWidget } from 'app/services/dashboard/DashboardLayout';
import { DashboardWidgetsGroupContext } from 'app/services/dashboard/DashboardWidgetsGroupContext';
import { DashboardWidgetTypesName } from 'app/services/dashboard/DashboardWidgetTypesName';
import { currentUserSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { HeaderFrame } from './HeaderFrame';

interface IHeaderWidgetProps {
  /** Absent while there is no layout. */
  widgets?: DashboardWidget[];
  loadAll: () => void;
  testID: string;
}

/** The button for urgent care, until the server's own has come. `isStandIn`: it sends no event that it was seen. */
const HELP: DashboardWidget = {
  id: 'help',
  type: DashboardWidgetTypesName.Shortcut,
  action: `${DEEPLINK_PROTOCOL}${Deeplinks.SOS}`,
  meta: { widgetAlias: 'sos', icon: 'urgent', size: 'xlarge', isStandIn: true },
};

export function HeaderWidget({ widgets, loadAll, testID }: IHeaderWidgetProps) {
  const t = useTranslation('SOS');
  // A visitor has no notifications, and the bell would say that they failed to load.
  const hasFeed = useAppSelector((state) => Boolean(currentUserSelector(state)));
  const shown = widgets ?? [{ ...HELP, title: t('NAV_TITLE') }];
  return (
    <HeaderFrame bell={hasFeed && <NotificationBell testID={`${testID}-notification`} />} testID={testID}>
      {shown.map((widget, index) => (
        <WidgetItem
          key={`widget-${widget.id}`}
          {...widget}
          index={index}
          totalWidgets={shown.length}
          context={DashboardWidgetsGroupContext.Header}
          loadAll={loadAll}
          testID={`${testID}-widget-${widget.id}`}
        />
      ))}
    </HeaderFrame>
  );
}
