import { DashboardWidgetTypesName as Kind } from 'app/services/dashboard/DashboardWidgetTypesName';
import type { ComponentType } from 'react';
import type { IWidgetProps } from './IWidgetProps';
import { DashboardAppointmentWidget } from './kinds/appointment/DashboardAppointmentWidget';
import { ABCreateMyJourneyWidget } from './kinds/banners/ABCreateMyJourneyWidget';
import { ContinuityPlanWidget } from './kinds/banners/ContinuityPlanWidget';
import { GeneralBannerWidget } from './kinds/banners/GeneralBannerWidget';
import { PopulationMappingWidget } from './kinds/banners/PopulationMappingWidget';
import { FeedbackBannerWidget, RecurringScheduleWidget } from './kinds/banners/surveyBanners';
import { ContentRowWidget } from './kinds/ContentRowWidget';
import { JourneyProgressWidget } from './kinds/JourneyProgressWidget';
import { OnlineSessionWidget } from './kinds/OnlineSessionWidget';
import { OrlinWidget } from './kinds/OrlinWidget';
import { ShortcutWidget } from './kinds/shortcut/ShortcutWidget';

/** The component for each kind of widget: one file in `kinds`, one line here. Any other kind draws nothing. */
export const DASHBOARD_WIDGETS: Partial<Record<Kind, ComponentType<IWidgetProps>>> = {
  [Kind.Appointment]: DashboardAppointmentWidget,
  [Kind.Content]: ContentRowWidget,
  [Kind.ContinuityPlan]: ContinuityPlanWidget,
  [Kind.CreateJourney]: ABCreateMyJourneyWidget,
  [Kind.FeedbackBanner]: FeedbackBannerWidget,
  [Kind.RecurringSchedule]: RecurringScheduleWidget,
  [Kind.GeneralBanner]: GeneralBannerWidget,
  [Kind.JourneyProgress]: JourneyProgressWidget,
  [Kind.OnlineSession]: OnlineSessionWidget,
  [Kind.Orlin]: OrlinWidget,
  [Kind.PopulationMapping]: PopulationMappingWidget,
  [Kind.Shortcut]: ShortcutWidget,
};
