import type { NotificationFeedItem } from 'app/services/notification-feed/NotificationFeedItem';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { NotificationFeedActionCreators } from 'app/store/notification-feed/NotificationFeedActionCreators';
import { useEffect, useEffectEvent } from 'react';
import { useNotificationFeed } from './useNotificationFeed';

/** Whatever the list holds while the screen is open counts as seen, and the bell goes quiet. */
export function useReportSeen() {
  const dispatch = useAppDispatch();
  const { notifications, markAsSeen } = useNotificationFeed();

  const report = useEffectEvent((unseen: NotificationFeedItem[]) => {
    markAsSeen(unseen);
    dispatch(NotificationFeedActionCreators.countSuccess(0));
  });

  useEffect(() => {
    const unseen = notifications?.filter(({ seen }) => !seen) ?? [];
    if (unseen.length > 0) report(unseen);
  }, [notifications]);
}
