import { InsiderPurchase } from 'app/analytics/engagement/InsiderPurchase';
import { CheckoutAT } from 'app/components/checkout/CheckoutAT';
import { CheckoutEventAnalytics } from 'app/components/checkout/CheckoutEventAnalytics';
import { LoggerService } from 'app/config/logging/LoggerService';
import type { Cart } from 'app/services/checkout/Cart';
import type { Identifier } from 'app/services/Identifier';

/** Once for each purchase. Never throws: a report that fails must not look like a payment that did. */
export function reportPurchase(cart: Cart, professionalId: Identifier | undefined, from: string | undefined): void {
  if (cart.isReported) return;
  const { appointment, plan } = cart.items;
  const type = appointment?.professionalAddress ? 'presencial' : 'online';
  CheckoutAT.paid({ cartId: cart.id, appointmentId: appointment?.id, plan: plan?.id, from, type });
  try {
    CheckoutEventAnalytics.purchase(cart, professionalId, from);
  } catch (error) {
    LoggerService.error(error, { scope: 'reportPurchase', cartId: cart.id });
  }
  InsiderPurchase.purchase(cart, from);
}
