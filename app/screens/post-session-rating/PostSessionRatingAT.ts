import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

export const POST_SESSION_RATING_MODAL_PARAMS = {
  FIRST_SESSION: 'first_session',
  OTHER_SESSION: 'other_session',
  BOOK_SESSION: 'book_session',
  SEARCH_PROFESSIONAL: 'search_professional',
  RECURRING_SCHEDULE: 'recurring_schedule',
  RECURRING_CUSTOM_SCHEDULE: 'recurring_custom_schedule',
  ORLIN: 'orlin',
} as const;

const rating = { scope: SCOPE_TYPE.PostSession, subscope: SUBSCOPE_TYPE.Rating };

export const PostSessionRatingAT = {
  ModalSeen: createActionTracker({ ...rating, item: ITEM_TYPE.Modal, interaction: INTERACTION_TYPE.Seen }),
  RedirectTo: createActionTracker({ ...rating, item: ITEM_TYPE.Button, interaction: INTERACTION_TYPE.Click }),
  rateLaterClick: createActionTracker({ ...rating, item: ITEM_TYPE.Public, interaction: INTERACTION_TYPE.RateLater }),
};
