import {
  confirmPayment,
  createToken,
  initStripe,
  retrievePaymentIntent,
  CardField as SdkCardField,
  StripeProvider,
} from '@stripe/stripe-react-native';
import type { ICardFieldProps, IPaymentsProviderProps, Payments } from './payment-sdk/paymentTypes';

export const payments: Payments = {
  start: ({ publishableKey = '', urlScheme }) => initStripe({ publishableKey, urlScheme }),
  async createToken(name) {
    const { token, error } = await createToken({ type: 'Card', name });
    if (token?.card) return { token: { id: token.id, card: token.card } };
    return { error: error ?? { code: 'Failed', message: 'The token holds no card' } };
  },
  retrievePaymentIntent,
  confirmPayment: (clientSecret, paymentMethodId) =>
    confirmPayment(
      clientSecret,
      { paymentMethodType: 'Card', paymentMethodData: { paymentMethodId } },
      { setupFutureUsage: 'OffSession' },
    ),
};

/** The return from a bank's page reaches the SDK through `links/watchOpens.vendor.ts`. */
export function PaymentsProvider({ publishableKey = '', ...props }: IPaymentsProviderProps) {
  return <StripeProvider {...props} publishableKey={publishableKey} />;
}

export function CardField(props: ICardFieldProps) {
  return <SdkCardField {...props} postalCodeEnabled={false} />;
}
