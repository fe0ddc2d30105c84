import type { Cart } from 'app/services/checkout/Cart';
import { toasts } from 'mobile-ui/corvel/toast/toasts';
import { checkoutTranslation } from '../checkoutTranslation';
import { describePurchase } from '../rules/productCards';
import { resolveErrorMessage } from './resolveErrorMessage';

/** For somebody who has left the checkout, and may think that it was paid. */
export function tellRefusal(cart: Cart, error: unknown): void {
  const reason = resolveErrorMessage(error, checkoutTranslation('API_ERRORS.GENERIC_PAYMENT'));
  const body = `${describePurchase(cart)}. ${reason}`;
  toasts.present({ status: 'danger', dismissible: true, title: checkoutTranslation('API_ERRORS.TITLE'), body });
}
