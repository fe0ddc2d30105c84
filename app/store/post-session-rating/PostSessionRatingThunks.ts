import type { Identifier } from 'app/services/Identifier';
import { ServicePostSessionRating } from 'app/services/ratings/ServicePostSessionRating';
import type { SessionRating } from 'app/services/ratings/SessionRating';
import { forSameUser } from 'app/services/session/forSameUser';
import type { AppThunk } from 'app/store/AppThunk';
import { latestWins } from 'app/utils/latestWins';
import { PostSessionRatingActionCreator } from './PostSessionRatingActionCreator';

const loads = latestWins();

export const PostSessionRatingThunks = {
  /**
   * Stores the rating of the named session, else of the last one. If a newer load has started meanwhile, it stores
   * nothing and calls `onSuccess` without a rating, so that no sheet opens for the wrong session.
   */
  getLatestSessionRating:
    (
      sessionId?: Identifier,
      trackingFrom?: string,
      onSuccess?: (rating?: SessionRating) => void,
      onError?: (error: unknown) => void,
    ): AppThunk<Promise<void>> =>
    async (dispatch) => {
      const load = loads.next();
      dispatch(PostSessionRatingActionCreator.request());
      await forSameUser(ServicePostSessionRating.getLastSessionRating(sessionId), {
        onAnswer(rating) {
          if (load.aborted) return onSuccess?.();
          dispatch(PostSessionRatingActionCreator.success({ ...rating, trackingFrom }));
          onSuccess?.(rating);
        },
        onFailure(error) {
          if (!load.aborted) dispatch(PostSessionRatingActionCreator.failure());
          onError?.(error);
        },
      });
    },
};
