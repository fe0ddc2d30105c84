import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import type { ErrorFeedbackCategory } from './ERROR_FEEDBACK_CATEGORIES';
import { FeedbackActions } from './FeedbackActions';
import type * as creators from './feedbackActionCreators';

interface FeedbackState {
  /** Has a message or a category, never both. */
  errorFeedback: { message?: string; category?: ErrorFeedbackCategory; error?: unknown };
  successFeedback: { message?: string };
}

const initialState: FeedbackState = { errorFeedback: {}, successFeedback: {} };

export const feedbackReducer = createReducer<FeedbackState, ActionOf<typeof creators>>(initialState, {
  [FeedbackActions.DISPLAY_ERROR_FEEDBACK]: (state, { payload }) => ({ ...state, errorFeedback: payload }),
  [FeedbackActions.DISPLAY_ERROR_MESSAGE]: (state, { payload }) => ({ ...state, errorFeedback: payload }),
  [FeedbackActions.CLEAR_ERROR_FEEDBACK]: (state) => ({ ...state, errorFeedback: {} }),
  [FeedbackActions.DISPLAY_OK_FEEDBACK]: (state, { payload }) => ({ ...state, successFeedback: payload }),
  [FeedbackActions.CLEAR_OK_FEEDBACK]: (state) => ({ ...state, successFeedback: {} }),
});
