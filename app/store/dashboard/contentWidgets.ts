import type { DashboardLayout, DashboardWidget } from 'app/services/dashboard/DashboardLayout';
import { DashboardWidgetTypesName } from 'app/services/dashboard/DashboardWidgetTypesName';

type WidgetData = NonNullable<DashboardWidget['data']>;

const isContentWidget = (widget: DashboardWidget) => widget.type === DashboardWidgetTypesName.Content;

const within = (widgets: DashboardWidget[]): DashboardWidget[] =>
  widgets.flatMap((widget) => (isContentWidget(widget) ? widget : within(widget.widgets ?? [])));

/** Every row of contents, those in groups too, from top to bottom. */
export function findContentWidgets(layout?: DashboardLayout): DashboardWidget[] {
  return layout ? within([...layout.header.widgets, ...layout.body.widgets]) : [];
}

export function findContentWidget(layout?: DashboardLayout): DashboardWidget | undefined {
  return findContentWidgets(layout)[0];
}

/** The layout with these fields laid over the data of each row of contents. Other widgets stay the objects they were. */
export function changeContentWidgets(
  layout: DashboardLayout,
  change: (data: WidgetData) => WidgetData,
): DashboardLayout {
  function visit(widget: DashboardWidget): DashboardWidget {
    if (isContentWidget(widget)) return { ...widget, data: { ...widget.data, ...change(widget.data ?? {}) } };
    const members = widget.widgets ?? [];
    return within(members).length > 0 ? { ...widget, widgets: members.map(visit) } : widget;
  }
  return { header: { widgets: layout.header.widgets.map(visit) }, body: { widgets: layout.body.widgets.map(visit) } };
}
