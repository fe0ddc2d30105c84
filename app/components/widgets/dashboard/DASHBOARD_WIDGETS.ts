import { DashboardWidgetTypesName as Kind } from 'app/services/dashboard/DashboardWidgetTypesName';
import type { ComponentType } from 'react';
import type { IWidgetProps } from './IWidgetProps';
import { JourneyProgressWidget } from './kinds/JourneyProgressWidget';

/** The component for each kind of widget: one file in `kinds`, one line here. Any other kind draws nothing. */
export const DASHBOARD_WIDGETS: Partial<Record<Kind, ComponentType<IWidgetProps>>> = {
  [Kind.JourneyProgress]: JourneyProgressWidget,
};
