import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';
import { dashboardCardView } from './dashboardTrackers';

const survey = { scope: SCOPE_TYPE.Home, subscope: SUBSCOPE_TYPE.Survey };

export const DashboardSurveyBannerAT = {
  view: dashboardCardView,
  load: createActionTracker({ ...survey, item: ITEM_TYPE.Start, interaction: INTERACTION_TYPE.Seen }),
  finish: createActionTracker({ ...survey, item: ITEM_TYPE.End, interaction: INTERACTION_TYPE.Finished }),
};
