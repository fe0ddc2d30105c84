import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const insights = { scope: SCOPE_TYPE.Session, subscope: SUBSCOPE_TYPE.Insights };

export const SessionInsightsATs = {
  seenSuggestionBookNextSession: createActionTracker({
    ...insights,
    item: ITEM_TYPE.Book,
    interaction: INTERACTION_TYPE.Seen,
  }),
  clickSuggestedSession: createActionTracker({
    ...insights,
    item: ITEM_TYPE.Book,
    interaction: INTERACTION_TYPE.ClickSuggested,
  }),
  closeSuggestionBookNextSession: createActionTracker({
    ...insights,
    item: ITEM_TYPE.Book,
    interaction: INTERACTION_TYPE.Close,
  }),
  moreDetailsProfessional: createActionTracker({
    ...insights,
    item: ITEM_TYPE.SeeMore,
    interaction: INTERACTION_TYPE.ClickMore,
  }),
  reasonsSearchedWasNotFound: createActionTracker({
    ...insights,
    item: ITEM_TYPE.Search,
    interaction: INTERACTION_TYPE.NotFound,
  }),
  skipSessionInsights: createActionTracker({
    ...insights,
    item: ITEM_TYPE.SkipButton,
    interaction: INTERACTION_TYPE.Click,
  }),
  completeSessionInsights: createActionTracker({
    ...insights,
    item: ITEM_TYPE.RateSession,
    interaction: INTERACTION_TYPE.Save,
  }),
};
