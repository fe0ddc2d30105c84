export const CancelSubscriptionResult = { Cancelled: 0, Downgrade: 1 } as const;

export type CancelSubscriptionResult = (typeof CancelSubscriptionResult)[keyof typeof CancelSubscriptionResult];
