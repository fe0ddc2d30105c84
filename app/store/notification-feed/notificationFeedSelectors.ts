import type { RootState } from 'app/store/RootState';
import { createSelector } from 'reselect';

export const notificationFeedSelector = (state: RootState) => state.notificationFeed;

/** What the bell shows. It stays the same record while only the list changes. */
export const notificationsCountSelector = createSelector(
  [(state: RootState) => state.notificationFeed.unseenCount, (state: RootState) => state.notificationFeed.refreshing],
  (unseenCount, refreshing) => ({ unseenCount, refreshing }),
);
