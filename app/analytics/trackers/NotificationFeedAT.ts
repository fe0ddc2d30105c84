import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const feed = { scope: SCOPE_TYPE.User, subscope: SUBSCOPE_TYPE.Notification };

export const NotificationFeedAT = {
  available: createActionTracker({ ...feed, item: ITEM_TYPE.New, interaction: INTERACTION_TYPE.View }),
  feedSeen: createActionTracker({ ...feed, item: ITEM_TYPE.List, interaction: INTERACTION_TYPE.View }),
  loadMore: createActionTracker({ ...feed, item: ITEM_TYPE.List, interaction: INTERACTION_TYPE.LoadMore }),
  interact: createActionTracker({ ...feed, item: ITEM_TYPE.Item, interaction: INTERACTION_TYPE.Click }),
  delete: createActionTracker({ ...feed, item: ITEM_TYPE.Item, interaction: INTERACTION_TYPE.Delete }),
};
