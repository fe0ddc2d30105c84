import { DashboardWidgetTypesName as Kind } from 'app/services/dashboard/DashboardWidgetTypesName';
import type { ComponentType } from 'react';
import type { IWidgetProps } from './IWidgetProps';
import { DashboardAppointmentWidget } from './kinds/appointment/DashboardAppointmentWidget';
import { ContentRowWidget } from './kinds/ContentRowWidget';
import { JourneyProgressWidget } from './kinds/JourneyProgressWidget';
import { ShortcutWidget } from './kinds/shortcut/ShortcutWidget';

/** The component for each kind of widget: one file in `kinds`, one line here. Any other kind draws nothing. */
export const DASHBOARD_WIDGETS: Partial<Record<Kind, ComponentType<IWidgetProps>>> = {
  [Kind.Appointment]: DashboardAppointmentWidget,
  [Kind.Content]: ContentRowWidget,
  [Kind.JourneyProgress]: JourneyProgressWidget,
  [Kind.Shortcut]: ShortcutWidget,
};
