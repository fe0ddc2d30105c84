import type { Cart, CartNextAction, CartPaymentMethod } from 'app/services/checkout/Cart';
import { PaymentMethodTypes, PaymentOptions } from 'app/services/checkout/PaymentOptions';
import { checkoutTranslation } from '../checkoutTranslation';
import { isFree } from '../rules/paymentMethods';
import { CheckoutError } from './resolveErrorMessage';
import { confirmPixPayment, confirmWithCreditCard, retrievePaymentIntent } from './useStripe';

/**
 * All that must happen before a cart may be finalized; throws when it may not. Gives what is then left to the payer.
 * PayPal and bank transfer are paid outside the app, afterwards.
 */
export async function collectPayment(cart: Cart): Promise<CartNextAction | undefined> {
  if (isFree(cart)) return undefined;
  const method = cart.paymentMethods?.find(({ selected }) => selected);
  if (!method) throw new CheckoutError(checkoutTranslation('API_ERRORS.NO_PAYMENT_METHOD'));

  const clientSecret = cart.summary?.clientSecret;
  if (method.type === PaymentOptions.Pix && clientSecret) return requestPixCode(clientSecret);
  if (method.type === PaymentOptions.Card) await chargeCard(cart, method);
  return undefined;
}

/** Whether the processor has taken the money for this cart. */
export async function isCharged({ summary }: Cart): Promise<boolean> {
  return !!summary?.clientSecret && (await retrievePaymentIntent(summary.clientSecret)).status === 'Succeeded';
}

async function chargeCard({ summary, items, suggestedContent }: Cart, { cards }: CartPaymentMethod): Promise<void> {
  const card = cards?.find(({ selected, id }) => selected && id);
  if (!card) throw new CheckoutError(checkoutTranslation('API_ERRORS.NO_CREDIT_CARD'));

  if (summary?.clientSecret && summary.clientPaymentIntent) {
    const { status } = await confirmWithCreditCard(summary.clientSecret, card.id);
    if (status !== 'Succeeded') throw new CheckoutError(checkoutTranslation('API_ERRORS.PROCESSOR'));
    return;
  }
  // Without an intent, only a plan can be paid: the server charges it when the cart is finalized.
  const isPlan = items.plan || suggestedContent?.suggestion?.isSelected;
  if (!isPlan) throw new CheckoutError(checkoutTranslation('API_ERRORS.GENERIC_PAYMENT'));
}

async function requestPixCode(clientSecret: string): Promise<CartNextAction | undefined> {
  const { status, nextAction } = await confirmPixPayment(clientSecret);
  if (status === 'Succeeded') return undefined;

  const hasCode = status === 'RequiresAction' && nextAction?.type === 'pix_display_qr_code';
  const data = hasCode ? nextAction.pix_display_qr_code : undefined;
  if (!data) throw new CheckoutError(checkoutTranslation('API_ERRORS.PROCESSOR'));
  return { type: PaymentMethodTypes.Pix, data };
}
