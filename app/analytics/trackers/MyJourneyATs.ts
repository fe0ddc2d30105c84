import { eventsOf } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const { Click, Finished, NotFound, Open, Seen, Start, Success } = INTERACTION_TYPE;

const session = eventsOf(SCOPE_TYPE.MyJourney, SUBSCOPE_TYPE.Session);
const content = eventsOf(SCOPE_TYPE.MyJourney, SUBSCOPE_TYPE.Content);
const dimension = eventsOf(SCOPE_TYPE.MyJourney, SUBSCOPE_TYPE.Dimension);
const care = eventsOf(SCOPE_TYPE.MyJourney, SUBSCOPE_TYPE.Care);
const result = eventsOf(SCOPE_TYPE.Care, SUBSCOPE_TYPE.Result);
const screening = eventsOf(SCOPE_TYPE.Screening, SUBSCOPE_TYPE.Care);

export const MyJourneyATs = {
  seenStack: eventsOf(SCOPE_TYPE.MyJourney, SUBSCOPE_TYPE.Screen)(ITEM_TYPE.Overview, Seen),
  completedJourney: eventsOf(SCOPE_TYPE.MyJourney, SUBSCOPE_TYPE.Progress)(ITEM_TYPE.Status, Success),
  goToOmviWhenNoJourney: eventsOf(SCOPE_TYPE.MyJourney, SUBSCOPE_TYPE.Omvi)(ITEM_TYPE.Start, Click),

  clickJoinSession: session(ITEM_TYPE.Appointment, Open),
  clickButtonSchedule: session(ITEM_TYPE.Schedule, Click),
  completedSession: session(ITEM_TYPE.Status, Success),
  statusSeenSession: session(ITEM_TYPE.Status, Seen),

  openDimensionContent: content(ITEM_TYPE.Dimension, Click),
  completedDimension: content(ITEM_TYPE.Dimension, Success),
  allSuperiorDimensionCompleted: content(ITEM_TYPE.Superior, Success),
  completedContents: content(ITEM_TYPE.Status, Success),
  statusSeenContent: content(ITEM_TYPE.Status, Seen),
  startDimensionRating: dimension(ITEM_TYPE.Rating, Start),
  successDimensionRating: dimension(ITEM_TYPE.Rating, Success),

  guidedJourneySurveyStarted: screening(ITEM_TYPE.Form, Start),
  guidedJourneySurveyAnswered: screening(ITEM_TYPE.Form, Finished),
  guidedJourneyResultSeen: result(ITEM_TYPE.Screen, Seen),
  guidedJourneyResultNotFound: result(ITEM_TYPE.Screen, NotFound),
  guidedJourneyResultPageButtonClick: result(ITEM_TYPE.Button, Click),
  guidedJourneyResultProfessionalSeen: result(ITEM_TYPE.Professional, Seen),
  guidedJourneyResultProfessionalClick: result(ITEM_TYPE.Professional, Click),
  guidedJourneyResultWhatsappClick: result(ITEM_TYPE.Whatsapp, Click),
  guidedJourneyResultOtherSpecialists: result(ITEM_TYPE.Search, Click),

  care: {
    careJourneyHomeSeen: eventsOf(SCOPE_TYPE.Journeys, SUBSCOPE_TYPE.Screen)(ITEM_TYPE.List, Seen),
    careJourneyHomeClick: eventsOf(SCOPE_TYPE.Journeys, SUBSCOPE_TYPE.List)(ITEM_TYPE.Card, Click),
    startContentItemRating: care(ITEM_TYPE.Rating, Start),
    successContentItemRating: care(ITEM_TYPE.Rating, Success),
    finishAnswerEvaluation: care(ITEM_TYPE.Evaluation, Finished),
    // These five share one event name. The payload's `widgetType` and `action` say which one it was.
    redirectTab: care(ITEM_TYPE.Widget, Click),
    bookSession: care(ITEM_TYPE.Widget, Click),
    enterSession: care(ITEM_TYPE.Widget, Click),
    answerEvaluation: care(ITEM_TYPE.Widget, Click),
    openContent: care(ITEM_TYPE.Widget, Click),
  },
};
