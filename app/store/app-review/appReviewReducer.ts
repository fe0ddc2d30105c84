import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import type { AppReviewActionCreator } from './AppReviewActionCreator';
import { AppReviewActions } from './AppReviewActions';
import { AppReviewConfig } from './AppReviewConfig';
import type { AppReviewCounterKey } from './AppReviewCountersKeys';

/** Belongs to the installation, not to the user: signing out leaves it as it is. */
export interface AppReviewState {
  /** A prompt was shown, and no start-up has ended its quiet period yet. */
  displayed: boolean;
  /** ISO 8601. */
  lastShowing: string | null;
  shouldRequestReview: boolean;
  totalRequestsReview: number;
  counters: Record<AppReviewCounterKey, number>;
}

const initialState: AppReviewState = {
  displayed: false,
  lastShowing: null,
  shouldRequestReview: true,
  totalRequestsReview: 0,
  counters: { moodtracker: 0, content: 0, session: 0 },
};

export const appReviewReducer = createReducer<AppReviewState, ActionOf<typeof AppReviewActionCreator>>(initialState, {
  [AppReviewActions.SET_ALREADY_DISPLAYED]: (state, { meta }) => ({
    ...state,
    displayed: true,
    lastShowing: meta.now,
    shouldRequestReview: false,
    totalRequestsReview: state.totalRequestsReview + 1,
  }),
  [AppReviewActions.RESET_DISPLAYED]: (state) => ({
    ...state,
    displayed: false,
    lastShowing: null,
    shouldRequestReview: state.totalRequestsReview < AppReviewConfig.maxRequests,
  }),
  [AppReviewActions.SHOULD_REQUEST_REVIEW]: (state, { payload }) => ({ ...state, ...payload }),
  [AppReviewActions.INCREMENT_COUNTERS]: (state, { payload: { key } }) =>
    withCounter(state, key, state.counters[key] + 1),
  [AppReviewActions.SET_COUNTER]: (state, { payload: { key, counter } }) => withCounter(state, key, counter),
});

/** A profile without figures brings no number; storing that would stop the counter for good. */
function withCounter(state: AppReviewState, key: AppReviewCounterKey, counter: number): AppReviewState {
  const canCount = state.counters[key] >= 0 && Number.isFinite(counter);
  return canCount ? { ...state, counters: { ...state.counters, [key]: counter } } : state;
}
