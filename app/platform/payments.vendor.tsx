import {
  Constants,
  confirmPayment,
  createToken,
  initStripe,
  retrievePaymentIntent,
  CardField as SdkCardField,
} from '@stripe/stripe-react-native';
import { isRecord } from 'app/utils/isRecord';
import { parseJson } from 'app/utils/parseJson';
import { useEffect } from 'react';
import { http } from './http';
import { os } from './os';
import type {
  ICardFieldProps,
  IPaymentsProviderProps,
  PaymentIntentStatus,
  Payments,
} from './payment-sdk/paymentTypes';

let key = '';

/** On Android the SDK's `retrievePaymentIntent` crashes the app when the processor can't be reached, until 0.65. */
const askProcessor: Payments['retrievePaymentIntent'] = async (clientSecret) => {
  const [id] = clientSecret.split('_secret_');
  const { status, text } = await http.send({
    method: 'GET',
    url: `https://api.stripe.com/v1/payment_intents/${id}?client_secret=${encodeURIComponent(clientSecret)}`,
    headers: { Authorization: `Bearer ${key}`, 'Stripe-Version': Constants.API_VERSIONS.CORE },
  });
  const intent = parseJson(text);
  if (status !== 200 || !isRecord(intent)) {
    return { error: { code: 'Unknown', message: `The processor gave no answer (status ${status})` } };
  }
  // "requires_action" is the SDK's "RequiresAction".
  const name = String(intent.status).replace(/(?:^|_)(.)/g, (_part, letter: string) => letter.toUpperCase());
  return { paymentIntent: { id: String(intent.id), status: name as PaymentIntentStatus } };
};

export const payments: Payments = {
  async start({ publishableKey, urlScheme }) {
    if (!publishableKey) return;
    key = publishableKey;
    await initStripe({ publishableKey, urlScheme });
  },
  async createToken(name) {
    const { token, error } = await createToken({ type: 'Card', name });
    if (token?.card) return { token: { id: token.id, card: token.card } };
    return { error: error ?? { code: 'Failed', message: 'The token holds no card' } };
  },
  retrievePaymentIntent: (clientSecret) =>
    os.name === 'android' ? askProcessor(clientSecret) : retrievePaymentIntent(clientSecret),
  confirmPayment: (clientSecret, paymentMethodId) =>
    confirmPayment(
      clientSecret,
      { paymentMethodType: 'Card', paymentMethodData: { paymentMethodId } },
      { setupFutureUsage: 'OffSession' },
    ),
};

/** The return from a bank's page reaches the SDK through `links/watchOpens.vendor.ts`. */
export function PaymentsProvider({ publishableKey, urlScheme, children }: IPaymentsProviderProps) {
  useEffect(() => {
    void payments.start({ publishableKey, urlScheme });
  }, [publishableKey, urlScheme]);
  return children;
}

export function CardField(props: ICardFieldProps) {
  return <SdkCardField {...props} postalCodeEnabled={false} />;
}
