import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const insights = { scope: SCOPE_TYPE.Session, subscope: SUBSCOPE_TYPE.Insights };

const track = (item: string, interaction: string) => createActionTracker({ ...insights, item, interaction });

export const SessionInsightsATs = {
  seenSuggestionBookNextSession: track(ITEM_TYPE.Book, INTERACTION_TYPE.Seen),
  clickSuggestedSession: track(ITEM_TYPE.Book, INTERACTION_TYPE.ClickSuggested),
  closeSuggestionBookNextSession: track(ITEM_TYPE.Book, INTERACTION_TYPE.Close),
  moreDetailsProfessional: track(ITEM_TYPE.SeeMore, INTERACTION_TYPE.ClickMore),
  reasonsSearchedWasNotFound: track(ITEM_TYPE.Search, INTERACTION_TYPE.NotFound),
  skipSessionInsights: track(ITEM_TYPE.SkipButton, INTERACTION_TYPE.Click),
  completeSessionInsights: track(ITEM_TYPE.RateSession, INTERACTION_TYPE.Save),

  alertView: track(ITEM_TYPE.Alert, INTERACTION_TYPE.View),
  getAppointmentData: track(ITEM_TYPE.Alert, INTERACTION_TYPE.Open),
  sendProfessionalRating: track(ITEM_TYPE.Alert, INTERACTION_TYPE.Save),
  closeAlert: track(ITEM_TYPE.Alert, INTERACTION_TYPE.Close),
};
