import type { NotificationFeedItem } from 'app/services/notification-feed/NotificationFeedItem';
import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import { mergeFeedPage } from './mergeFeedPage';
import type { NotificationFeedActionCreators } from './NotificationFeedActionCreators';
import { NotificationFeedActions } from './NotificationFeedActions';

interface NotificationFeedState {
  /** Newest first. Absent until the first page has come. */
  notifications?: NotificationFeedItem[];
  /** The first page or the unseen count is being fetched. */
  refreshing: boolean;
  isFetchMore: boolean;
  unseenCount: number;
  /** Ids of what the user has deleted: a page that was already on its way must not bring them back. */
  deleted: number[];
  /** Ids of what the user has opened. */
  interacted: number[];
  error?: unknown;
}

type FeedAction = ActionOf<typeof NotificationFeedActionCreators>;

export const initialFeedState: NotificationFeedState = {
  refreshing: false,
  isFetchMore: false,
  unseenCount: 0,
  deleted: [],
  interacted: [],
};

export const notificationFeedRootReducer = createReducer<NotificationFeedState, FeedAction>(initialFeedState, {
  [NotificationFeedActions.GET_NOTIFICATION_FEED_REQUEST]: startRefreshing,
  [NotificationFeedActions.MORE_NOTIFICATION_FEED_REQUEST]: (state) => ({
    ...state,
    isFetchMore: true,
    error: undefined,
  }),
  [NotificationFeedActions.GET_NOTIFICATION_FEED_SUCCESS]: (state, { payload }) => ({
    ...stopFetching(state),
    notifications: mergeFeedPage(state.notifications ?? [], payload.notifications.data, state.deleted),
  }),
  [NotificationFeedActions.GET_NOTIFICATION_FEED_FAILURE]: (state, { payload }) => fail(state, payload.error),

  [NotificationFeedActions.REMOVE_NOTIFICATION_FEED]: (state, { payload }) => remove(state, payload.notificationId),
  [NotificationFeedActions.SET_INTERACTED_NOTIFICATION]: (state, { payload }) =>
    markOpened(state, payload.notificationId),

  [NotificationFeedActions.GET_NOTIFICATION_COUNT_REQUEST]: startRefreshing,
  [NotificationFeedActions.GET_NOTIFICATION_COUNT_SUCCESS]: (state, { payload }) => ({
    ...stopFetching(state),
    unseenCount: payload.unseen,
  }),
  [NotificationFeedActions.GET_NOTIFICATION_COUNT_FAILURE]: (state, { payload }) => fail(state, payload.error),

  [NotificationFeedActions.RESET_NOTIFICATION_FEED]: () => initialFeedState,
});

function startRefreshing(state: NotificationFeedState): NotificationFeedState {
  return { ...state, refreshing: true, error: undefined };
}

function stopFetching(state: NotificationFeedState): NotificationFeedState {
  return { ...state, refreshing: false, isFetchMore: false };
}

function fail(state: NotificationFeedState, error: unknown): NotificationFeedState {
  return { ...stopFetching(state), error: error ?? new Error('The notification feed could not be fetched.') };
}

function remove(state: NotificationFeedState, id: number): NotificationFeedState {
  return {
    ...state,
    notifications: state.notifications?.filter((notification) => notification.id !== id),
    deleted: [...state.deleted, id],
  };
}

function markOpened(state: NotificationFeedState, id: number): NotificationFeedState {
  if (state.interacted.includes(id)) return state;
  return {
    ...state,
    notifications: state.notifications?.map((notification) =>
      notification.id === id ? { ...notification, interacted: true } : notification,
    ),
    interacted: [...state.interacted, id],
  };
}
