export const AppReviewConfig = {
  /** Prompts allowed on one installation. */
  maxRequests: 5,
  /** Whole days between two prompts. */
  minDaysAppReview: 28,
  minUseMoodTracker: 5,
  minUseContent: 3,
  minUseSession: 1,
} as const;
