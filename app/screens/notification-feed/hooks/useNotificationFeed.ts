import { NotificationFeedAT } from 'app/analytics/trackers/NotificationFeedAT';
import type { NotificationFeedItem } from 'app/services/notification-feed/NotificationFeedItem';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { NotificationFeedThunks } from 'app/store/notification-feed/NotificationFeedThunks';
import { notificationFeedSelector } from 'app/store/notification-feed/notificationFeedSelectors';

/** The feed's state and operations, for any screen. Each operation answers with how it ended. */
export function useNotificationFeed() {
  const dispatch = useAppDispatch();
  const { notifications, refreshing, isFetchMore, error } = useAppSelector(notificationFeedSelector);

  /** Asks for nothing, and gives no outcome, before the first page or while another such page is on its way. */
  async function fetchMoreNotificationFeed() {
    if (!notifications || isFetchMore) return undefined;
    NotificationFeedAT.loadMore();
    return dispatch(NotificationFeedThunks.loadMore(notifications.length));
  }

  function onInteracted(notification: NotificationFeedItem) {
    if (notification.actionTracker) NotificationFeedAT.interact({ notificationType: notification.actionTracker });
    return dispatch(NotificationFeedThunks.interacted(notification));
  }

  function removeNotification(notification: NotificationFeedItem) {
    if (notification.actionTracker) NotificationFeedAT.delete({ notificationType: notification.actionTracker });
    return dispatch(NotificationFeedThunks.remove(notification));
  }

  return {
    notifications,
    refreshing,
    isFetchMore,
    error,
    fetchNotificationFeed: (silent = false) => dispatch(NotificationFeedThunks.load(silent)),
    fetchMoreNotificationFeed,
    onInteracted,
    removeNotification,
    markAsSeen: (unseen: NotificationFeedItem[]) => dispatch(NotificationFeedThunks.seen(unseen)),
  };
}
