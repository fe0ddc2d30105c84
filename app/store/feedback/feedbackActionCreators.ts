import type { ErrorFeedbackCategory } from './ERROR_FEEDBACK_CATEGORIES';
import { FeedbackActions } from './FeedbackActions';

export const displayError = (category: ErrorFeedbackCategory, error?: unknown) => ({
  type: FeedbackActions.DISPLAY_ERROR_FEEDBACK,
  payload: { category, error },
});

export const displayErrorMessage = (message?: string) => ({
  type: FeedbackActions.DISPLAY_ERROR_MESSAGE,
  payload: { message },
});

export const displayOk = (message?: string) => ({ type: FeedbackActions.DISPLAY_OK_FEEDBACK, payload: { message } });

export const clearError = () => ({ type: FeedbackActions.CLEAR_ERROR_FEEDBACK });

export const clearOk = () => ({ type: FeedbackActions.CLEAR_OK_FEEDBACK });
