/** The ways to pay that the app knows: the `type` of a cart's payment method. */
export const PaymentOptions = {
  Paypal: 'paypal',
  BankTransfer: 'bank_transfer',
  Card: 'card',
  Pix: 'pix',
} as const;

export type PaymentOption = (typeof PaymentOptions)[keyof typeof PaymentOptions];

/** The server's kinds of payment. */
export const PaymentMethodTypes = {
  BankTransfer: 'bank_transfer',
  CorporateSubscription: 'corporate_subscription',
  CreditCard: 'credit_card',
  NewPeriodicallySubscription: 'new_periodically_subscription',
  Paypal: 'paypal',
  PeriodicallySubscription: 'periodically_subscription',
  Voucher: 'voucher',
  Pix: 'pix',
} as const;
