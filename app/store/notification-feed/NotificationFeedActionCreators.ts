import type { NotificationFeedPage } from 'app/services/notification-feed/NotificationFeedItem';
import { NotificationFeedActions } from './NotificationFeedActions';

/** Failures carry their error inside the payload: beside it, it would raise the app's error banner. */
export const NotificationFeedActionCreators = {
  start: () => ({ type: NotificationFeedActions.GET_NOTIFICATION_FEED_REQUEST }),
  startLoadMore: () => ({ type: NotificationFeedActions.MORE_NOTIFICATION_FEED_REQUEST }),
  success: (notifications: NotificationFeedPage) => ({
    type: NotificationFeedActions.GET_NOTIFICATION_FEED_SUCCESS,
    payload: { notifications },
  }),
  failure: (error: unknown) => ({ type: NotificationFeedActions.GET_NOTIFICATION_FEED_FAILURE, payload: { error } }),

  remove: (notificationId: number) => ({
    type: NotificationFeedActions.REMOVE_NOTIFICATION_FEED,
    payload: { notificationId },
  }),
  interacted: (notificationId: number) => ({
    type: NotificationFeedActions.SET_INTERACTED_NOTIFICATION,
    payload: { notificationId },
  }),

  countStart: () => ({ type: NotificationFeedActions.GET_NOTIFICATION_COUNT_REQUEST }),
  countSuccess: (unseen: number) => ({
    type: NotificationFeedActions.GET_NOTIFICATION_COUNT_SUCCESS,
    payload: { unseen },
  }),
  countFailure: (error: unknown) => ({
    type: NotificationFeedActions.GET_NOTIFICATION_COUNT_FAILURE,
    payload: { error },
  }),

  reset: () => ({ type: NotificationFeedActions.RESET_NOTIFICATION_FEED }),
};
