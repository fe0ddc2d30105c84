import { appActivity } from 'app/platform/appActivity';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { NotificationFeedThunks } from 'app/store/notification-feed/NotificationFeedThunks';
import { notificationsCountSelector } from 'app/store/notification-feed/notificationFeedSelectors';
import { useEffect } from 'react';

/** Counts for whoever is signed in, and again whenever the app returns to the foreground. */
export function useUnseenCount(): number {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ account }) => account.session.data?.userId);

  useEffect(() => {
    if (!userId) return;
    const count = () => dispatch(NotificationFeedThunks.notificationsCount());
    count();
    return appActivity.subscribe((activity) => activity === 'foreground' && count());
  }, [userId, dispatch]);

  return useAppSelector(notificationsCountSelector).unseenCount;
}
