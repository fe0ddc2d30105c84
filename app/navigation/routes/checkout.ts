export const CheckoutRoutes = {
  Main: 'CHECKOUT_MAIN',
  Summary: 'CHECKOUT_SUMMARY',
  PaymentMethods: 'CHECKOUT_PAYMENT_METHODS',
  AddVoucher: 'CHECKOUT_ADD_VOUCHER',
  AddCreditCard: 'CHECKOUT_ADD_CREDIT_CARD',
  Paypal: 'CHECKOUT_PAYPAL',
  WaitingPixPayment: 'CHECKOUT_WAITING_PIX_PAYMENT',
  WireTransfer: 'CHECKOUT_WIRE_TRANSFER',
  SelectPlan: 'CHECKOUT_SELECT_PLANS',
  Success: 'CHECKOUT_SUCCESS',
} as const;
