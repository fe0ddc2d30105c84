import type { Cart } from 'app/services/checkout/Cart';
import { toasts } from 'mobile-ui/corvel/toast/toasts';
import { checkoutTranslation } from '../checkoutTranslation';
import { describePurchase } from '../rules/productCards';
import { resolveErrorMessage } from './resolveErrorMessage';

const reasonOf = (error: unknown) => resolveErrorMessage(error, checkoutTranslation('API_ERRORS.GENERIC_PAYMENT'));

/** For somebody who has left the checkout, and may think that it was paid. */
export function tellRefusal(cart: Cart, error: unknown): void {
  const body = `${describePurchase(cart)}. ${reasonOf(error)}`;
  toasts.present({ status: 'danger', dismissible: true, title: checkoutTranslation('API_ERRORS.TITLE'), body });
}

/** What people have read in the checkout about its cart. */
const readReasons = new Set<string>();
const noteOf = (cartId: string | undefined, reason: string) => `${cartId}: ${reason}`;

export function noteAsRead(cartId: string | undefined, reason: string): void {
  readReasons.add(noteOf(cartId, reason));
}

/**
 * For a charge that the server is asked about once more. The processor still reports it after its money was given back, so
 * the server may only repeat what its person has read in the checkout.
 */
export function tellUnlessRead(cart: Cart, error: unknown): void {
  if (!readReasons.delete(noteOf(cart.id, reasonOf(error)))) tellRefusal(cart, error);
}
