import { actionTypes } from 'app/store/actionTypes';

export const PostSessionRatingActions = actionTypes(
  [
    'REQUEST_LAST_SESSION_RATING',
    'SUCCESS_LAST_SESSION_RATING',
    'FAILURE_LAST_SESSION_RATING',
    'CLEAR_LAST_SESSION_RATING',
  ],
  'PostSessionRatingActions::',
);
