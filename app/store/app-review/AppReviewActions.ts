import { actionTypes } from 'app/store/actionTypes';

export const AppReviewActions = actionTypes(
  ['SET_ALREADY_DISPLAYED', 'RESET_DISPLAYED', 'SHOULD_REQUEST_REVIEW', 'SET_COUNTER', 'INCREMENT_COUNTERS'],
  'AppReviewActions::',
);
