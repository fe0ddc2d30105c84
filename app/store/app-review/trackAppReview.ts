import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

/** "Tried", because the store never tells whether it really showed its dialog. */
export const trackAppReview = createActionTracker({
  scope: SCOPE_TYPE.Home,
  subscope: SUBSCOPE_TYPE.Review,
  item: ITEM_TYPE.App,
  interaction: INTERACTION_TYPE.TriedToShow,
});
