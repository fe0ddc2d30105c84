import type { CancelSubscriptionResult } from './CancelSubscriptionResult';

export const NavigationEvents = {
  PostAuth: 'PostAuth',
  CancelAuth: 'CancelAuth',
  EmailVerified: 'EmailVerified',
  PostSessionRating: 'PostSessionRating',
  CompleteSessionRating: 'CompleteSessionRating',
  BlockContentSizeUpdate: 'BlockContentSizeUpdate',
  CancelSubscription: 'CancelSubscription',
  UrgentCareLink: 'UrgentCareLink',
} as const;

export interface PostSessionRatingRequest {
  sessionId?: string | number;
  /** The store already holds this session's rating, and it may be rated. */
  notFetchingData?: boolean;
  completed?: boolean;
  rated?: boolean;
  canShowRatingAlert?: boolean;
  trackingFrom?: string;
  onSuccess?: () => void;
  onFailure?: (error: unknown) => void;
}

export interface NavigationEventPayloads {
  PostAuth: undefined;
  CancelAuth: undefined;
  EmailVerified: undefined;
  PostSessionRating: PostSessionRatingRequest;
  CompleteSessionRating: Record<string, never>;
  BlockContentSizeUpdate: undefined;
  CancelSubscription: CancelSubscriptionResult;
  /** A link to urgent care has come. It opens after the sign-in; until then the sign-in screens show the help lines. */
  UrgentCareLink: undefined;
}
