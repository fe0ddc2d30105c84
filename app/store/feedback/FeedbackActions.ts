import { actionTypes } from 'app/store/actionTypes';

export const FeedbackActions = actionTypes([
  'DISPLAY_ERROR_FEEDBACK',
  'DISPLAY_ERROR_MESSAGE',
  'CLEAR_ERROR_FEEDBACK',
  'DISPLAY_OK_FEEDBACK',
  'CLEAR_OK_FEEDBACK',
]);
