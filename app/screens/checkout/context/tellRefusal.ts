import type { Cart } from 'app/services/checkout/Cart';
import { toasts } from 'mobile-ui/corvel/toast/toasts';
import { checkoutTranslation } from '../checkoutTranslation';
import { describePurchase } from '../rules/productCards';
import { resolveErrorMessage } from './resolveErrorMessage';

const reasonOf = (error: unknown) => resolveErrorMessage(error, checkoutTranslation('API_ERRORS.GENERIC_PAYMENT'));

/**
 * Tells a refusal to somebody who has left the checkout, and may think that it was paid. If another payment has paid for
 * the session, the title says so: a failure would seem to be the session's.
 */
export function tellRefusal(cart: Cart, error: unknown): void {
  const isPaid = cart.items.appointment?.status === 'paid';
  const title = checkoutTranslation(isPaid ? 'API_ERRORS.PAID_ALREADY' : 'API_ERRORS.TITLE');
  const body = `${describePurchase(cart)}. ${reasonOf(error)}`;
  toasts.present({ status: isPaid ? 'info' : 'danger', dismissible: true, title, body });
}

/** The reasons that people have already read in the checkout, each with its cart. */
const readReasons = new Set<string>();
const noteOf = (cartId: string | undefined, reason: string) => `${cartId}: ${reason}`;

export function noteAsRead(cartId: string | undefined, reason: string): void {
  readReasons.add(noteOf(cartId, reason));
}

/**
 * Tells why the server refuses a charge, unless the person has read it in the checkout. The processor reports a charge
 * even after its money was given back, so the server is asked again, and may only repeat itself.
 */
export function tellUnlessRead(cart: Cart, error: unknown): void {
  if (!readReasons.delete(noteOf(cart.id, reasonOf(error)))) tellRefusal(cart, error);
}
