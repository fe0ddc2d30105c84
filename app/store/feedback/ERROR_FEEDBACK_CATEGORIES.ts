export const ERROR_FEEDBACK_CATEGORIES = {
  connectionError: 'connection-error',
  unknownError: 'unknown-error',
  notFoundError: 'not-found-error',
} as const;

export type ErrorFeedbackCategory = (typeof ERROR_FEEDBACK_CATEGORIES)[keyof typeof ERROR_FEEDBACK_CATEGORIES];
