import { LoggerService } from 'app/config/logging/LoggerService';
import type { Cart } from 'app/services/checkout/Cart';
import { CheckoutService } from 'app/services/checkout/CheckoutService';
import { selectedOption, selectOptions, withVoucher } from 'app/services/checkout/cartOptions';
import { isCartRefusal } from 'app/services/checkout/isCartRefusal';
import type { Professional } from 'app/services/professionals/Professional';
import { serverTextOf } from 'app/services/serverTextOf';
import { CheckoutAT } from './CheckoutAT';

async function updateCart(cart: Cart, changes: Partial<Cart>): Promise<Cart | undefined> {
  try {
    return await CheckoutService.updateCart({ ...cart, ...changes });
  } catch (error) {
    CheckoutAT.invalid({ error: serverTextOf(error) || (error instanceof Error && error.message) || 'unknown' });
    LoggerService.error(error, { scope: 'useAutomaticVoucher', cartId: cart.id });
    // Without a refusal the change may have arrived, so only the server knows what the cart comes to.
    return isCartRefusal(error) ? undefined : CheckoutService.getCart(cart.id).catch(() => undefined);
  }
}

/** A plan is deselected too, so that none of its credits is spent on a session that the voucher pays. */
function voucherChanges(cart: Cart, voucherId: string): Partial<Cart> {
  const plans = selectedOption(cart.products) ? { products: selectOptions(cart.products) } : {};
  return { vouchers: withVoucher(cart, voucherId), ...plans };
}

async function applyVoucher(cart: Cart, voucherId: string): Promise<Cart | undefined> {
  const changed = await updateCart(cart, voucherChanges(cart, voucherId));
  if (!changed || selectedOption(changed.vouchers)) return changed;
  // The voucher was lost on its way. Sent once more, it keeps a free session from being shown with a price.
  return (await updateCart(changed, voucherChanges(changed, voucherId))) ?? changed;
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
