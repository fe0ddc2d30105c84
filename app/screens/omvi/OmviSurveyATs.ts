import { eventsOf } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const home = eventsOf(SCOPE_TYPE.OMVI, SUBSCOPE_TYPE.Home);
const survey = eventsOf(SCOPE_TYPE.OMVI, SUBSCOPE_TYPE.Survey);
const result = eventsOf(SCOPE_TYPE.OMVI, SUBSCOPE_TYPE.Result);

export const OmviSurveyATs = {
  seenHomeScreen: home(ITEM_TYPE.Screen, INTERACTION_TYPE.Seen),
  clickMeasureNow: home(ITEM_TYPE.Measure, INTERACTION_TYPE.Click),
  redirectToResultWithHistory: home(ITEM_TYPE.Redirect, INTERACTION_TYPE.Seen),

  seenSurveyScreen: survey(ITEM_TYPE.Screen, INTERACTION_TYPE.Seen),
  onFinishTypeForm: survey(ITEM_TYPE.Typeform, INTERACTION_TYPE.Finished),

  onGetOmviResultSuccess: result(ITEM_TYPE.Overview, INTERACTION_TYPE.Success),
  seenHistoryResult: result(ITEM_TYPE.Overview, INTERACTION_TYPE.OpenedHistory),
  onExceedRequestsOmviResult: result(ITEM_TYPE.TryRequest, INTERACTION_TYPE.Error),
  clickRedoOmvi: result(ITEM_TYPE.RedoOmvi, INTERACTION_TYPE.Click),
  startJourney: result(ITEM_TYPE.Journey, INTERACTION_TYPE.Start),
  clickContinueJourney: result(ITEM_TYPE.Journey, INTERACTION_TYPE.Continue),
  errorStartJourney: result(ITEM_TYPE.Journey, INTERACTION_TYPE.Error),
};
