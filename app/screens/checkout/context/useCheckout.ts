import { CheckoutAT } from 'app/components/checkout/CheckoutAT';
import type { Cart } from 'app/services/checkout/Cart';
import { useContext, useEffectEvent, useLayoutEffect } from 'react';
import { CheckoutContext, type CheckoutContextValue } from './CheckoutContext';

/** The checkout's cart and operations. A screen that gets a cart through its route passes it here; it is taken once. */
export function useCheckout(cart?: Cart): CheckoutContextValue {
  const checkout = useContext(CheckoutContext);
  if (!checkout) throw new Error('useCheckout should be used inside a CheckoutContextProvider');

  const enter = useEffectEvent(() => {
    // Whatever its name says, the reports count on this event from every part of the checkout.
    CheckoutAT.successScreen();
    if (cart) checkout.setCart(cart);
  });
  useLayoutEffect(() => enter(), []);

  return checkout;
}
