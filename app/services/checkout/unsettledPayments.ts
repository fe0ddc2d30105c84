import type { Identifier } from 'app/services/Identifier';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import type { Cart } from './Cart';

const cartByPurchase = new Map<string, Cart>();
let ownerId: string | undefined;

/** What the cart is for: the same session or plan can come in another cart, which knows nothing of the first one's charge. */
const purchaseOf = ({ items: { appointment, plan } }: Cart) =>
  appointment ? sessionKey(appointment.id) : `plan ${plan?.id}`;
const sessionKey = (id: Identifier) => `session ${id}`;

function cartsOfThisUser(): Map<string, Cart> {
  if (ownerId !== VelmoriApiAdapter.currentUserId) cartByPurchase.clear();
  ownerId = VelmoriApiAdapter.currentUserId;
  return cartByPurchase;
}

/**
 * Carts whose payment may have gone through although it seemed to fail. They outlive their checkout, so that whoever
 * leaves it and starts anew is not charged again.
 */
export const unsettledPayments = {
  find: (cart: Cart) => cartsOfThisUser().get(purchaseOf(cart)),
  hasSession: (appointmentId: Identifier) => cartsOfThisUser().has(sessionKey(appointmentId)),
  keep: (cart: Cart) => void cartsOfThisUser().set(purchaseOf(cart), cart),
  forget: (cart: Cart) => void cartsOfThisUser().delete(purchaseOf(cart)),
};
