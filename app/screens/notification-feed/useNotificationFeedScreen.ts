import { NotificationFeedAT } from 'app/analytics/trackers/NotificationFeedAT';
import { useSingleFlight } from 'app/hooks/useSingleFlight';
import { NavigationService } from 'app/navigation/NavigationService';
import { MAIN_NOTIFICATION_SETTINGS } from 'app/navigation/routes/notification-settings';
import type { NotificationFeedItem } from 'app/services/notification-feed/NotificationFeedItem';
import { delay } from 'app/utils/delay';
import { useEffect } from 'react';
import { useFeedLoading } from './hooks/useFeedLoading';
import { useNotificationFeed } from './hooks/useNotificationFeed';
import { useOpenNotification } from './hooks/useOpenNotification';
import { useOptionsSheet } from './hooks/useOptionsSheet';
import { useReportSeen } from './hooks/useReportSeen';

const DOUBLE_PRESS_MS = 400;

/** Everything that the feed screen shows and does. */
export function useNotificationFeedScreen() {
  useEffect(() => NotificationFeedAT.feedSeen(), []);

  const { notifications = [], refreshing, isFetchMore, onInteracted } = useNotificationFeed();
  const { isLoading, failedPage, refresh, loadMore, retry } = useFeedLoading();
  const { openNotification } = useOpenNotification();
  const options = useOptionsSheet();
  useReportSeen();

  const onOpen = useSingleFlight(async (notification: NotificationFeedItem) => {
    // Not awaited: a slow report must hold up neither this notification nor the next.
    onInteracted(notification);
    openNotification(notification);
    await delay(DOUBLE_PRESS_MS);
  });

  return {
    notifications,
    isLoading,
    refreshing,
    isFetchMore,
    failedPage,
    options,
    refresh,
    loadMore,
    retry,
    onOpen,
    openSettings: () => NavigationService.navigate(MAIN_NOTIFICATION_SETTINGS, {}),
  };
}
