import type { SessionRating } from 'app/services/ratings/SessionRating';
import { PostSessionRatingActions } from './PostSessionRatingActions';

/** A rating with the origin tag of the request that loaded it. */
export type TrackedSessionRating = SessionRating & { trackingFrom?: string };

export const PostSessionRatingActionCreator = {
  request: () => ({ type: PostSessionRatingActions.REQUEST_LAST_SESSION_RATING }),
  success: (data?: TrackedSessionRating) => ({
    type: PostSessionRatingActions.SUCCESS_LAST_SESSION_RATING,
    payload: { data },
  }),
  failure: () => ({ type: PostSessionRatingActions.FAILURE_LAST_SESSION_RATING }),
  clear: () => ({ type: PostSessionRatingActions.CLEAR_LAST_SESSION_RATING }),
};
