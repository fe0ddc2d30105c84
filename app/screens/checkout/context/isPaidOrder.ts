import type { Order } from 'app/services/checkout/Cart';
import { PaymentOptions } from 'app/services/checkout/PaymentOptions';
import { isFree, selectedMethod } from '../rules/paymentMethods';

/** Whether a finalized cart leaves nothing to pay. By card it is finalized only once it is charged. */
export function isPaidOrder(order: Order): boolean {
  // A voucher can cover the whole price after a method was chosen. That method then has nothing left to charge.
  if (order.isPaid || isFree(order) || order.items.appointment?.status === 'paid') return true;
  return selectedMethod(order)?.type === PaymentOptions.Card;
}
