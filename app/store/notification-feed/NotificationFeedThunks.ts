import { NotificationFeedAT } from 'app/analytics/trackers/NotificationFeedAT';
import type { NotificationFeedItem } from 'app/services/notification-feed/NotificationFeedItem';
import { NotificationFeedServiceImpl } from 'app/services/notification-feed/NotificationFeedServiceImpl';
import type { AppThunk } from 'app/store/AppThunk';
import { type Outcome, settleRequest } from 'app/store/settleRequest';
import { NotificationFeedActionCreators as Feed } from './NotificationFeedActionCreators';

type FeedThunk = AppThunk<Promise<Outcome>>;

const service = () => NotificationFeedServiceImpl.instance();

/** Pages may overlap and come in any order: the reducer merges them by id. */
class ThunksImpl {
  /** Rises whenever a count that is still on its way goes out of date. */
  private countVersion = 0;

  /** A silent load shows no indicator, for a list that is already on screen. */
  load(silent = false): FeedThunk {
    return (dispatch) => {
      if (!silent) dispatch(Feed.start());
      return settleRequest(service().getNotifications(), {
        scope: 'NotificationFeedThunks.load',
        onAnswer: (page) => dispatch(Feed.success(page)),
        onFailure: (error) => dispatch(Feed.failure(error)),
      });
    };
  }

  loadMore(skip: number): FeedThunk {
    return (dispatch) => {
      dispatch(Feed.startLoadMore());
      return settleRequest(service().getMoreNotifications(skip), {
        scope: 'NotificationFeedThunks.loadMore',
        onAnswer: (page) => dispatch(Feed.success(page)),
        onFailure: (error) => dispatch(Feed.failure(error)),
      });
    };
  }

  remove({ id }: NotificationFeedItem): FeedThunk {
    return (dispatch) =>
      settleRequest(service().markAsHidden([id]), {
        scope: 'NotificationFeedThunks.remove',
        onAnswer: () => dispatch(Feed.remove(id)),
      });
  }

  interacted({ id }: NotificationFeedItem): FeedThunk {
    return (dispatch) =>
      settleRequest(service().markAsInteracted([id]), {
        scope: 'NotificationFeedThunks.interacted',
        onAnswer: () => dispatch(Feed.interacted(id)),
      });
  }

  /** Only tells the server: the rows keep their dots, so that the user can still tell what is new. */
  seen(notifications: NotificationFeedItem[]): FeedThunk {
    return () => {
      this.countVersion++;
      const ids = notifications.map(({ id }) => id);
      return settleRequest(service().markAsSeen(ids), { scope: 'NotificationFeedThunks.seen' });
    };
  }

  /** A silent count only keeps the bell up to date, and tells analytics nothing. */
  notificationsCount(silent = false): FeedThunk {
    return (dispatch, getState) => {
      const version = ++this.countVersion;
      dispatch(Feed.countStart());
      return settleRequest(service().getUnseenCount(), {
        scope: 'NotificationFeedThunks.notificationsCount',
        onAnswer: ({ total }) => {
          const isCurrent = version === this.countVersion;
          if (isCurrent && total > 0 && !silent) NotificationFeedAT.available({ count: total });
          dispatch(Feed.countSuccess(isCurrent ? total : getState().notificationFeed.unseenCount));
        },
        onFailure: (error) => dispatch(Feed.countFailure(error)),
      });
    };
  }
}

export const NotificationFeedThunks = new ThunksImpl();
