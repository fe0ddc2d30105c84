import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import { SESSION_USER_CHANGED, type SessionUserChanged } from 'app/store/sessionUserChanged';
import type { PostSessionRatingActionCreator, TrackedSessionRating } from './PostSessionRatingActionCreator';
import { PostSessionRatingActions } from './PostSessionRatingActions';

interface PostSessionRatingState {
  data?: TrackedSessionRating;
  error?: boolean;
  isLoading: boolean;
}

type Handled = ActionOf<typeof PostSessionRatingActionCreator> | SessionUserChanged;

const initialState: PostSessionRatingState = { isLoading: false };

export const postSessionRatingReducer = createReducer<PostSessionRatingState, Handled>(initialState, {
  [PostSessionRatingActions.REQUEST_LAST_SESSION_RATING]: () => ({ isLoading: true, error: false }),
  [PostSessionRatingActions.SUCCESS_LAST_SESSION_RATING]: (_state, { payload }) => ({
    ...payload,
    isLoading: false,
    error: false,
  }),
  [PostSessionRatingActions.FAILURE_LAST_SESSION_RATING]: (state) => ({ ...state, isLoading: false, error: true }),
  [PostSessionRatingActions.CLEAR_LAST_SESSION_RATING]: () => initialState,
  [SESSION_USER_CHANGED]: () => initialState,
});
