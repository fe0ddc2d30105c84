import { actionTypes } from 'app/store/actionTypes';

export const PostJourneyRatingActions = actionTypes(
  [
    'REQUEST_EXISTS_JOURNEY_RATING',
    'SUCCESS_EXISTS_JOURNEY_RATING',
    'FAILURE_EXISTS_JOURNEY_RATING',
    'CLEAR_EXISTS_JOURNEY_RATING',
  ],
  'PostJourneyRatingActions::',
);
