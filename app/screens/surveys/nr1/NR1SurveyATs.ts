import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const survey = { scope: SCOPE_TYPE.NR1, subscope: SUBSCOPE_TYPE.Survey };
const result = { scope: SCOPE_TYPE.NR1, subscope: SUBSCOPE_TYPE.Result };

export const NR1SurveyATs = {
  seenSurveyScreen: createActionTracker({ ...survey, item: ITEM_TYPE.Screen, interaction: INTERACTION_TYPE.Seen }),
  onFinishTypeForm: createActionTracker({
    ...survey,
    item: ITEM_TYPE.Typeform,
    interaction: INTERACTION_TYPE.Finished,
  }),
  seenResult: createActionTracker({ ...result, item: ITEM_TYPE.Screen, interaction: INTERACTION_TYPE.Seen }),
  scheduleAppointment: createActionTracker({
    ...result,
    item: ITEM_TYPE.Schedule,
    interaction: INTERACTION_TYPE.Click,
  }),
};
