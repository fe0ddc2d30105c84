import { eventsOf } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const feed = eventsOf(SCOPE_TYPE.User, SUBSCOPE_TYPE.Notification);

export const NotificationFeedAT = {
  available: feed(ITEM_TYPE.New, INTERACTION_TYPE.View),
  feedSeen: feed(ITEM_TYPE.List, INTERACTION_TYPE.View),
  loadMore: feed(ITEM_TYPE.List, INTERACTION_TYPE.LoadMore),
  interact: feed(ITEM_TYPE.Item, INTERACTION_TYPE.Click),
  delete: feed(ITEM_TYPE.Item, INTERACTION_TYPE.Delete),
};
