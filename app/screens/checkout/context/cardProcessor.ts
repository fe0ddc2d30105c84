import { Environment } from 'app/config/environment/Environment';
import { LoggerService } from 'app/config/logging/LoggerService';
import type { CardToken, PaymentError, PaymentIntent } from 'app/platform/payment-sdk/paymentTypes';
import { payments } from 'app/platform/payments';
import type { Cart } from 'app/services/checkout/Cart';
import { CheckoutService } from 'app/services/checkout/CheckoutService';
import { type PaymentIntentResult, parseResultPaymentIntent } from 'app/services/checkout/PaymentIntentResult';

export function isStripeError(value: unknown): value is PaymentError {
  return typeof value === 'object' && value !== null && 'code' in value && 'message' in value;
}

/** A charge that got no answer can still arrive, whatever the processor says now. */
export const isUnanswered = (error: unknown) => isStripeError(error) && !error.type && error.code !== 'Canceled';

/** What the payment SDK needs for this cart. */
export function stripeSettings(cart: Cart | undefined) {
  const country = cart?.country?.toUpperCase() === 'PT' ? 'PT' : 'BR';
  // The SDK appends its own ending to the scheme.
  return { publishableKey: Environment.STRIPE_KEYS[country], urlScheme: 'velmori' };
}

// Each of these throws the SDK's error as it came.

export async function createCardToken(holderName: string): Promise<CardToken> {
  const answer = await payments.createToken(holderName);
  if (answer.error) throw answer.error;
  if (!answer.token?.card) throw new Error('The answer holds no card token');
  return answer.token;
}

export async function retrievePaymentIntent(clientSecret: string): Promise<PaymentIntent> {
  const answer = await payments.retrievePaymentIntent(clientSecret);
  if (answer.error) throw answer.error;
  return answer.paymentIntent;
}

/** Charges the card. Whether an earlier try has done so must be asked before. */
export async function confirmWithCreditCard(clientSecret: string, cardId: string): Promise<PaymentIntent> {
  const answer = await payments.confirmPayment(clientSecret, cardId);
  if (answer.error) throw answer.error;
  return answer.paymentIntent;
}

/** The back end confirms a Pix payment, and answers with the code to pay. When it fails, the intent stays as it was. */
export async function confirmPixPayment(clientSecret: string): Promise<PaymentIntentResult> {
  const { id, status } = await retrievePaymentIntent(clientSecret);
  if (status === 'Succeeded') return { id, status };
  try {
    return parseResultPaymentIntent(await CheckoutService.confirmPaymentIntent(id));
  } catch (error) {
    LoggerService.error(error, { scope: 'confirmPixPayment' });
    return { id, status };
  }
}
