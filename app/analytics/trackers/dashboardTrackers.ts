import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE, type Item } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE, type Subscope } from 'app/analytics/tables/SUBSCOPE_TYPE';

// The events of the home. Those that links send too are in `DashboardCarouselAT` and `DashboardSurveyBannerAT`.

const onHome = (interaction: string) => (subscope: Subscope, item: Item) =>
  createActionTracker({ scope: SCOPE_TYPE.Home, subscope, item, interaction });

const seen = onHome(INTERACTION_TYPE.Seen);
const view = onHome(INTERACTION_TYPE.View);
const click = onHome(INTERACTION_TYPE.Click);

/** Most widgets share this event; the payload's `widget` tells them apart. */
export const dashboardCardView = view(SUBSCOPE_TYPE.Dashboard, ITEM_TYPE.Card);

export const dashboardScreenSeen = seen(SUBSCOPE_TYPE.Dashboard, ITEM_TYPE.Screen);
export const dashboardMoodTrackerHistoryView = dashboardCardView;
export const dashboardDailyTipsClickAT = click(SUBSCOPE_TYPE.Pellix, ITEM_TYPE.Tip);
export const dashboardOmviClickAT = click(SUBSCOPE_TYPE.Pellix, ITEM_TYPE.OMVI);

export const DashboardMoodtrackerAT = { register: click(SUBSCOPE_TYPE.Moodtracker, ITEM_TYPE.Register) };
export const DashboardAppointmentsAT = { view: dashboardCardView };
export const DashboardShortcutsAT = { view: view(SUBSCOPE_TYPE.HotKey, ITEM_TYPE.Card) };

export const DashboardActivateRecurrenceAT = {
  view: dashboardCardView,
  click: click(SUBSCOPE_TYPE.Recurrence, ITEM_TYPE.Activation),
};

export const DashboardContinuityPlanAT = {
  view: dashboardCardView,
  click: click(SUBSCOPE_TYPE.Continuity, ITEM_TYPE.Banner),
};

export const DashboardSessionInvitesAT = {
  view: dashboardCardView,
  click: click(SUBSCOPE_TYPE.Session, ITEM_TYPE.Invite),
};

export const DashboardOnlineSessionAT = {
  view: dashboardCardView,
  click: click(SUBSCOPE_TYPE.Online, ITEM_TYPE.Session),
};

export const DashboardWidgetCardAT = {
  seen: dashboardCardView,
  click: click(SUBSCOPE_TYPE.Dashboard, ITEM_TYPE.Card),
};

/** By the type of the content that came into sight. */
export const DashboardContentAT = {
  exercise: view(SUBSCOPE_TYPE.Content, ITEM_TYPE.Exercise),
  test: view(SUBSCOPE_TYPE.Content, ITEM_TYPE.Test),
  video: view(SUBSCOPE_TYPE.Content, ITEM_TYPE.Video),
  audio: view(SUBSCOPE_TYPE.Content, ITEM_TYPE.Audio),
  webview: view(SUBSCOPE_TYPE.Content, ITEM_TYPE.Webview),
  media: view(SUBSCOPE_TYPE.Content, ITEM_TYPE.Media),
  journey: view(SUBSCOPE_TYPE.Content, ITEM_TYPE.Journey),
};
