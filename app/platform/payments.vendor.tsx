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
import { StyleSheet, View } from 'react-native';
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
    if (!error) return { error: { code: 'Failed', message: 'The token holds no card' } };
    // The SDK says "Failed" for a lost connection too. Its field has checked the card, so a refusal is rare.
    return { error: error.type ? error : { ...error, code: 'Unknown' } };
  },
  retrievePaymentIntent: (clientSecret) =>
    os.name === 'android' ? askProcessor(clientSecret) : retrievePaymentIntent(clientSecret),
  confirmPayment(clientSecret, cardId) {
    // The processor refuses the token of a newly typed card in the place of a saved card's id.
    const paymentMethodData = cardId.startsWith('tok_') ? { token: cardId } : { paymentMethodId: cardId };
    return confirmPayment(
      clientSecret,
      { paymentMethodType: 'Card', paymentMethodData },
      { setupFutureUsage: 'OffSession' },
    );
  },
};

/** The return from a bank's page reaches the SDK through `links/watchOpens.vendor.ts`. */
export function PaymentsProvider({ publishableKey, urlScheme, children }: IPaymentsProviderProps) {
  useEffect(() => {
    void payments.start({ publishableKey, urlScheme });
  }, [publishableKey, urlScheme]);
  return children;
}

/** The frame is a view of its own, since Android's field draws no border. */
export function CardField({ style, ...props }: ICardFieldProps) {
  return (
    <View style={[styles.frame, style]}>
      <SdkCardField {...props} postalCodeEnabled={false} style={styles.field} />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' }, field: { flex: 1 } });
