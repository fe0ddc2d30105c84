import { DashboardWidgetTypesName as Kind } from 'app/services/dashboard/DashboardWidgetTypesName';
import type { ComponentType } from 'react';
import type { IWidgetProps } from './IWidgetProps';
import { ActionPlansActivitiesWidget } from './kinds/action-plans/ActionPlansActivitiesWidget';
import { DashboardAppointmentWidget } from './kinds/appointment/DashboardAppointmentWidget';
import { ABCreateMyJourneyWidget } from './kinds/banners/ABCreateMyJourneyWidget';
import { ContinuityPlanWidget } from './kinds/banners/ContinuityPlanWidget';
import { GeneralBannerWidget } from './kinds/banners/GeneralBannerWidget';
import { PopulationMappingWidget } from './kinds/banners/PopulationMappingWidget';
import { FeedbackBannerWidget, RecurringScheduleWidget } from './kinds/banners/surveyBanners';
import { ContentRowWidget } from './kinds/ContentRowWidget';
import { GuidedJourneyWidget } from './kinds/GuidedJourneyWidget';
import { IllustrationCardWidget } from './kinds/IllustrationCardWidget';
import { DashboardActivateRecurrenceWidget } from './kinds/invitations/DashboardActivateRecurrenceWidget';
import { DashboardSessionInviteWidget } from './kinds/invitations/DashboardSessionInviteWidget';
import { NR1Widget } from './kinds/invitations/NR1Widget';
import { JourneyProgressWidget } from './kinds/JourneyProgressWidget';
import { DailyTipsWidget } from './kinds/mood/DailyTipsWidget';
import { MoodTrackerHistoryWidget } from './kinds/mood/MoodTrackerHistoryWidget';
import { MoodtrackerWidget } from './kinds/mood/MoodtrackerWidget';
import { OmviWidget } from './kinds/OmviWidget';
import { OnlineSessionWidget } from './kinds/OnlineSessionWidget';
import { OrlinWidget } from './kinds/OrlinWidget';
import { PictureCardWidget } from './kinds/PictureCardWidget';
import { ShortcutWidget } from './kinds/shortcut/ShortcutWidget';

/** The component for each kind of widget: one file in `kinds`, one line here. Any other kind draws nothing. */
export const DASHBOARD_WIDGETS: Partial<Record<Kind, ComponentType<IWidgetProps>>> = {
  [Kind.ActionPlansActivities]: ActionPlansActivitiesWidget,
  [Kind.ActivateRecurrence]: DashboardActivateRecurrenceWidget,
  [Kind.Appointment]: DashboardAppointmentWidget,
  [Kind.Content]: ContentRowWidget,
  [Kind.ContinuityPlan]: ContinuityPlanWidget,
  [Kind.CreateJourney]: ABCreateMyJourneyWidget,
  [Kind.DailyTip]: DailyTipsWidget,
  [Kind.FeedbackBanner]: FeedbackBannerWidget,
  [Kind.GeneralBanner]: GeneralBannerWidget,
  [Kind.GuidedJourney]: GuidedJourneyWidget,
  [Kind.IllustrationCard]: IllustrationCardWidget,
  [Kind.Invite]: DashboardSessionInviteWidget,
  [Kind.JourneyProgress]: JourneyProgressWidget,
  [Kind.MoodTrackerHistory]: MoodTrackerHistoryWidget,
  [Kind.MoodTracker]: MoodtrackerWidget,
  [Kind.NR1]: NR1Widget,
  [Kind.Omvi]: OmviWidget,
  [Kind.OnlineSession]: OnlineSessionWidget,
  [Kind.Orlin]: OrlinWidget,
  [Kind.PictureCard]: PictureCardWidget,
  [Kind.PopulationMapping]: PopulationMappingWidget,
  [Kind.RecurringSchedule]: RecurringScheduleWidget,
  [Kind.Shortcut]: ShortcutWidget,
};
