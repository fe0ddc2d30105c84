import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const rating = { scope: SCOPE_TYPE.PostJourney, subscope: SUBSCOPE_TYPE.Rating };

export const PostJourneyRatingAT = {
  trackNotificationClick: createActionTracker({
    ...rating,
    item: ITEM_TYPE.Notify,
    interaction: INTERACTION_TYPE.Click,
  }),
  trackStepAnswer: createActionTracker({ ...rating, item: ITEM_TYPE.Modal, interaction: INTERACTION_TYPE.Answer }),
  trackCheckoutSeen: createActionTracker({
    ...rating,
    item: ITEM_TYPE.Modal,
    interaction: INTERACTION_TYPE.JourneyCheckoutSeen,
  }),
};
