import { LoggerService } from 'app/config/logging/LoggerService';
import type { Cart } from 'app/services/checkout/Cart';
import { CheckoutService } from 'app/services/checkout/CheckoutService';
import { selectedOption, selectOptions, withVoucher } from 'app/services/checkout/cartOptions';
import { isRefusal } from 'app/services/http/isRefusal';
import type { Professional } from 'app/services/professionals/Professional';
import { serverTextOf } from 'app/services/serverTextOf';
import { CheckoutAT } from './CheckoutAT';

/**
 * Sends a change once more if it gets lost, so that a free session is not shown with a price. If the change gets lost
 * again, it stays in the cart, and goes out with the next change or before the payment.
 */
async function updateCart(cart: Cart, changes: Partial<Cart>, isRetry = false): Promise<Cart | undefined> {
  const wanted = { ...cart, ...changes };
  try {
    return await CheckoutService.updateCart(wanted);
  } catch (error) {
    CheckoutAT.invalid({ error: serverTextOf(error) || (error instanceof Error && error.message) || 'unknown' });
    LoggerService.error(error, { scope: 'useAutomaticVoucher', cartId: cart.id });
    if (isRefusal(error)) return undefined;
    // The change may have arrived although its answer was lost, so only the server knows the cart's total.
    const stored = await CheckoutService.getCart(cart.id).catch(() => undefined);
    if (selectedOption(stored?.vouchers)) return stored;
    return stored && !isRetry ? updateCart(stored, changes, true) : wanted;
  }
}

/** A plan is deselected too, so that none of its credits is spent on a session that the voucher pays. */
function applyVoucher(cart: Cart, voucherId: string): Promise<Cart | undefined> {
  const plans = selectedOption(cart.products) ? { products: selectOptions(cart.products) } : {};
  return updateCart(cart, { vouchers: withVoucher(cart, voucherId), ...plans });
}

async function enableCourtesySessionBenefit(cart: Cart, badges: Professional['featuredProfessional']) {
  const voucherId = badges?.courtesySession?.voucherId;
  return voucherId ? applyVoucher(cart, voucherId) : undefined;
}

const operations = { enableCourtesySessionBenefit, applyVoucher, updateCart };

/** Changes a cart before the checkout holds it. Each operation gives the new cart or nothing, and shows no failure. */
export function useAutomaticVoucher() {
  return operations;
}
