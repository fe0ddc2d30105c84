import { eventsOf } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const rating = eventsOf(SCOPE_TYPE.PostJourney, SUBSCOPE_TYPE.Rating);

export const PostJourneyRatingAT = {
  trackNotificationClick: rating(ITEM_TYPE.Notify, INTERACTION_TYPE.Click),
  trackStepAnswer: rating(ITEM_TYPE.Modal, INTERACTION_TYPE.Answer),
  trackCheckoutSeen: rating(ITEM_TYPE.Modal, INTERACTION_TYPE.JourneyCheckoutSeen),
};
