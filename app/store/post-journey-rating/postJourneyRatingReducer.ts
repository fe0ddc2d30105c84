import type { JourneyRatingExistence } from 'app/services/journey-rating/JourneyRating';
import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import { SESSION_USER_CHANGED, type SessionUserChanged } from 'app/store/sessionUserChanged';
import type { PostJourneyRatingActionCreator } from './PostJourneyRatingActionCreator';
import { PostJourneyRatingActions } from './PostJourneyRatingActions';

interface PostJourneyRatingState {
  /** The server's answer whether the journey has been rated. */
  data?: JourneyRatingExistence;
  error?: boolean;
  isLoading: boolean;
}

type Handled = ActionOf<typeof PostJourneyRatingActionCreator> | SessionUserChanged;

const initialState: PostJourneyRatingState = { isLoading: false };

export const postJourneyRatingReducer = createReducer<PostJourneyRatingState, Handled>(initialState, {
  [PostJourneyRatingActions.REQUEST_EXISTS_JOURNEY_RATING]: () => ({ isLoading: true, error: false }),
  [PostJourneyRatingActions.SUCCESS_EXISTS_JOURNEY_RATING]: (_state, { payload }) => ({
    ...payload,
    isLoading: false,
    error: false,
  }),
  [PostJourneyRatingActions.FAILURE_EXISTS_JOURNEY_RATING]: (state) => ({ ...state, isLoading: false, error: true }),
  [PostJourneyRatingActions.CLEAR_EXISTS_JOURNEY_RATING]: () => initialState,
  [SESSION_USER_CHANGED]: () => initialState,
});
