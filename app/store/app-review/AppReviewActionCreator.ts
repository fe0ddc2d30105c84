import { AppReviewActions } from './AppReviewActions';
import type { AppReviewCounterKey } from './AppReviewCountersKeys';

export const AppReviewActionCreator = {
  setDisplayed: () => ({ type: AppReviewActions.SET_ALREADY_DISPLAYED, meta: { now: new Date().toISOString() } }),
  setResetDisplayed: () => ({ type: AppReviewActions.RESET_DISPLAYED }),
  shouldRequestReview: (shouldRequestReview: boolean) => ({
    type: AppReviewActions.SHOULD_REQUEST_REVIEW,
    payload: { shouldRequestReview },
  }),
  setCounter: (key: AppReviewCounterKey, counter: number) => ({
    type: AppReviewActions.SET_COUNTER,
    payload: { key, counter },
  }),
  incrementCounters: (key: AppReviewCounterKey) => ({ type: AppReviewActions.INCREMENT_COUNTERS, payload: { key } }),
};
