import { eventsOf } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';
import { dashboardCardView } from './dashboardTrackers';

const survey = eventsOf(SCOPE_TYPE.Home, SUBSCOPE_TYPE.Survey);

export const DashboardSurveyBannerAT = {
  view: dashboardCardView,
  load: survey(ITEM_TYPE.Start, INTERACTION_TYPE.Seen),
  finish: survey(ITEM_TYPE.End, INTERACTION_TYPE.Finished),
};
