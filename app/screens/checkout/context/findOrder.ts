import type { Cart } from 'app/services/checkout/Cart';
import { CheckoutService } from 'app/services/checkout/CheckoutService';
import { isCartRefusal } from 'app/services/checkout/isCartRefusal';
import { PaymentOptions } from 'app/services/checkout/PaymentOptions';
import { type TriedCart, unsettledPayments } from 'app/services/checkout/unsettledPayments';
import { isFree } from '../rules/paymentMethods';
import { askPayment } from './collectPayment';

/**
 * The order that has come of an earlier try to pay for the same thing, in this checkout or another one: a try that has
 * failed may have arrived all the same. Nothing when it has taken no money; throws while that can't be told.
 */
export async function findEarlierOrder({ items }: Cart): Promise<Cart | undefined> {
  const tried = await unsettledPayments.find(items);
  if (!tried) return undefined;
  try {
    const payment = askPayment(tried);
    const order = await findOrder(tried, findStored(tried), payment);
    // Whoever has a Pix code can still pay for it, whatever they choose here meanwhile.
    if (!order && (await payment) !== 'awaited') await unsettledPayments.forget(items);
    return order;
  } catch (error) {
    // The server has heard of the charge and will not take it, so it is the server's to give back.
    if (isCartRefusal(error)) await unsettledPayments.forget(items);
    throw error;
  }
}

/** However little was heard of a cart: one whose money was taken is finalized now. */
export async function findOrder(
  tried: TriedCart,
  storedCart: Cart | Promise<Cart | undefined> = findStored(tried),
  payment = askPayment(tried),
): Promise<Cart | undefined> {
  const [state, stored] = await Promise.all([payment, storedCart]);
  const isPix = stored?.paymentMethods?.some(({ type, selected }) => selected && type === PaymentOptions.Pix);
  // A Pix is reported when its code is made.
  const isReported = Boolean(stored?.finalized && isPix);
  if (state === 'charged') {
    if (!stored) throw new Error('The server no longer keeps a cart that was charged');
    const charged = { ...stored, summary: { ...stored.summary, ...tried.summary } };
    return { ...(stored.finalized ? stored : await finalize(charged)), isPaid: true, isReported };
  }
  // Its session was paid in another cart, by a Pix that came late, or on another phone.
  const isSessionPaid = stored?.items.appointment?.status === 'paid';
  if (stored && isSessionPaid && !isFree(stored)) {
    return { ...stored, finalized: true, isPaid: true, isReported: isReported || !stored.finalized };
  }
  // A Pix code that nobody has seen, or that was left unpaid, is no order.
  return stored?.finalized && !isPix ? stored : undefined;
}

/** When it fails, the server's cart tells whether it has arrived, now or at an earlier try. */
export async function finalize(cart: Cart): Promise<Cart> {
  try {
    return await CheckoutService.finalizeCart(cart);
  } catch (error) {
    const stored = await CheckoutService.getCart(cart.id).catch(() => undefined);
    if (stored?.finalized) return stored;
    throw error;
  }
}

/** Nothing when the server no longer keeps the cart, which says nothing about its money. */
export async function findStored({ id }: TriedCart): Promise<Cart | undefined> {
  try {
    return await CheckoutService.getCart(id);
  } catch (error) {
    if (isCartRefusal(error)) return undefined;
    throw error;
  }
}
