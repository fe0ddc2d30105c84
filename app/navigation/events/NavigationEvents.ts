import type { CancelSubscriptionResult } from './CancelSubscriptionResult';

export const NavigationEvents = {
  PostAuth: 'PostAuth',
  CancelAuth: 'CancelAuth',
  PostSessionRating: 'PostSessionRating',
  CompleteSessionRating: 'CompleteSessionRating',
  BlockContentSizeUpdate: 'BlockContentSizeUpdate',
  CancelSubscription: 'CancelSubscription',
} as const;

export interface PostSessionRatingRequest {
  sessionId?: string | number;
  /** The store already holds this session's rating, and it may be rated. */
  notFetchingData: boolean;
  completed?: boolean;
  rated?: boolean;
  canShowRatingAlert: boolean;
  trackingFrom?: string;
  onSuccess?: () => void;
  onFailure?: () => void;
}

/** The arguments that the listeners of each event receive. */
export interface NavigationEventArguments {
  PostAuth: [];
  CancelAuth: [];
  PostSessionRating: [request: PostSessionRatingRequest];
  CompleteSessionRating: [details: Record<string, never>];
  BlockContentSizeUpdate: [];
  CancelSubscription: [result: CancelSubscriptionResult];
}
