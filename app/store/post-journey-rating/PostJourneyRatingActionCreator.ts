import type { JourneyRatingExistence } from 'app/services/journey-rating/JourneyRating';
import { PostJourneyRatingActions } from './PostJourneyRatingActions';

export const PostJourneyRatingActionCreator = {
  request: () => ({ type: PostJourneyRatingActions.REQUEST_EXISTS_JOURNEY_RATING }),
  success: (data: JourneyRatingExistence) => ({
    type: PostJourneyRatingActions.SUCCESS_EXISTS_JOURNEY_RATING,
    payload: { data },
  }),
  failure: () => ({ type: PostJourneyRatingActions.FAILURE_EXISTS_JOURNEY_RATING }),
  clear: () => ({ type: PostJourneyRatingActions.CLEAR_EXISTS_JOURNEY_RATING }),
};
