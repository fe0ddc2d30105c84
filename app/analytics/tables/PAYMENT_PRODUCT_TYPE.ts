/** The kind of product bought, sent as the `product` parameter. */
export const PAYMENT_PRODUCT_TYPE = {
  SESSION: 'session',
  SUBSCRIPTION: 'subscription',
  SESSION_SUBSCRIPTION: 'session_subscription',
} as const;
