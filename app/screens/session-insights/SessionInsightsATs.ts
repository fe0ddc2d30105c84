import { eventsOf } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const insights = eventsOf(SCOPE_TYPE.Session, SUBSCOPE_TYPE.Insights);

export const SessionInsightsATs = {
  seenSuggestionBookNextSession: insights(ITEM_TYPE.Book, INTERACTION_TYPE.Seen),
  clickSuggestedSession: insights(ITEM_TYPE.Book, INTERACTION_TYPE.ClickSuggested),
  closeSuggestionBookNextSession: insights(ITEM_TYPE.Book, INTERACTION_TYPE.Close),
  moreDetailsProfessional: insights(ITEM_TYPE.SeeMore, INTERACTION_TYPE.ClickMore),
  reasonsSearchedWasNotFound: insights(ITEM_TYPE.Search, INTERACTION_TYPE.NotFound),
  skipSessionInsights: insights(ITEM_TYPE.SkipButton, INTERACTION_TYPE.Click),
  completeSessionInsights: insights(ITEM_TYPE.RateSession, INTERACTION_TYPE.Save),

  alertView: insights(ITEM_TYPE.Alert, INTERACTION_TYPE.View),
  getAppointmentData: insights(ITEM_TYPE.Alert, INTERACTION_TYPE.Open),
  sendProfessionalRating: insights(ITEM_TYPE.Alert, INTERACTION_TYPE.Save),
  closeAlert: insights(ITEM_TYPE.Alert, INTERACTION_TYPE.Close),
};
