import { EventsAnalytics } from 'app/analytics/EventsAnalytics';
import type { Cart } from 'app/services/checkout/Cart';
import { selectedOption } from 'app/services/checkout/cartOptions';
import type { Identifier } from 'app/services/Identifier';

const Purchase = 'ecommerce_purchase';
const BeginCheckout = 'begin_checkout';
const UserEngagement = 'user_engagement';

/** The standard e-commerce events. Both throw for a cart that holds neither a session nor a plan. */
export const CheckoutEventAnalytics = {
  beginCheckout(cart: Cart, professionalId?: Identifier, from?: string): void {
    const event = transformCartIntoPurchaseEvent(cart, professionalId, from);
    EventsAnalytics.trackFacebookEvent(BeginCheckout, event);
    EventsAnalytics.trackEvent(BeginCheckout, event);
    if (event.item_category === 'Professional') EventsAnalytics.trackFacebookEvent(UserEngagement);
  },

  purchase(cart: Cart, professionalId?: Identifier, from?: string): void {
    const event = transformCartIntoPurchaseEvent(cart, professionalId, from);
    EventsAnalytics.trackFacebookPurchaseEvent(Purchase, event);
    EventsAnalytics.trackEvent(Purchase, event);
  },
};

function transformCartIntoPurchaseEvent(cart: Cart, professionalId?: Identifier, from?: string) {
  const coupon = selectedOption(cart.vouchers)?.id;
  return {
    currency: cart.currency,
    value: cart.summary?.totalClientCharge?.value,
    quantity: 1,
    ...(from ? { from } : {}),
    ...describeItem(cart, professionalId),
    ...(coupon ? { coupon } : {}),
  };
}

function describeItem({ items: { appointment, plan } }: Cart, professionalId?: Identifier) {
  if (appointment) {
    const { professional, price } = appointment;
    const name = professional.displayName;
    return { item_id: professionalId, item_name: name, item_category: 'Professional', price: price ?? 0 };
  }
  if (plan) return { item_id: plan.id, item_name: plan.name, item_category: 'Plan', price: plan.price ?? 0 };
  throw new Error('Not able to generate e-commerce track object');
}
