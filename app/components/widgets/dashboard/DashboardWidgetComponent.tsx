import { WidgetErrorBoundary } from 'app/components/widgets/frame/WidgetErrorBoundary';
import { lookUp } from 'app/components/widgets/rules/lookUp';
import { DashboardWidgetTypesName } from 'app/services/dashboard/DashboardWidgetTypesName';
import { DASHBOARD_WIDGETS } from './DASHBOARD_WIDGETS';
import { GroupWidget } from './GroupWidget';
import type { IWidgetProps } from './IWidgetProps';

/** Draws a record by its kind. An unknown or broken one takes no room. */
export function DashboardWidgetComponent(props: IWidgetProps) {
  const Widget = lookUp(DASHBOARD_WIDGETS, props.type);
  return (
    <WidgetErrorBoundary kind={props.type} record={props}>
      {props.type === DashboardWidgetTypesName.Group ? (
        <GroupWidget {...props} Member={DashboardWidgetComponent} />
      ) : (
        Widget && <Widget {...props} />
      )}
    </WidgetErrorBoundary>
  );
}
