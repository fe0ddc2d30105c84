import { eventsOf } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const survey = eventsOf(SCOPE_TYPE.NR1, SUBSCOPE_TYPE.Survey);
const result = eventsOf(SCOPE_TYPE.NR1, SUBSCOPE_TYPE.Result);

export const NR1SurveyATs = {
  seenSurveyScreen: survey(ITEM_TYPE.Screen, INTERACTION_TYPE.Seen),
  onFinishTypeForm: survey(ITEM_TYPE.Typeform, INTERACTION_TYPE.Finished),
  seenResult: result(ITEM_TYPE.Screen, INTERACTION_TYPE.Seen),
  scheduleAppointment: result(ITEM_TYPE.Schedule, INTERACTION_TYPE.Click),
};
