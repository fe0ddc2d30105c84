import type { DashboardWidget } from 'app/services/dashboard/DashboardLayout';
import { DashboardWidgetTypesName } from 'app/services/dashboard/DashboardWidgetTypesName';
import { isModalPresentation, type ModalPresentation } from 'app/services/dashboard/ModalPresentation';
import type { RootState } from 'app/store/RootState';
import { createSelector } from 'reselect';

const flattenWidgets = (widgets: DashboardWidget[]): DashboardWidget[] =>
  widgets.flatMap((widget) =>
    widget.type === DashboardWidgetTypesName.Group ? flattenWidgets(widget.widgets ?? []) : widget,
  );

/** The layout's modals, the body's first. A stored layout gives none, since its modals may be long out of date. */
export const widgetDataListSelector = createSelector(
  ({ dashboard: { layout, isLoading, error, isCachedVersion } }: RootState) =>
    isLoading || error || isCachedVersion ? undefined : layout,
  (layout): ModalPresentation[] =>
    flattenWidgets(layout ? [...layout.body.widgets, ...layout.header.widgets] : [])
      .flatMap(({ data }): unknown[] => (Array.isArray(data?.modals) ? data.modals : []))
      .filter(isModalPresentation)
      .filter(({ content }) => content.url !== '')
      .filter(({ id }, index, modals) => modals.findIndex((modal) => modal.id === id) === index),
);
