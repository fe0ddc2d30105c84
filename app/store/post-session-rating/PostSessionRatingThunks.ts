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
   * Stores the rating of the named session, else of the last one. A load that a newer one has overtaken stores
   * nothing, and hands `onSuccess` nothing: no sheet may open for it over another session's record.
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
