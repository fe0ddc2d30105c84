import { InsiderPurchase } from 'app/analytics/engagement/InsiderPurchase';
import { CheckoutAT } from 'app/components/checkout/CheckoutAT';
import { CheckoutEventAnalytics } from 'app/components/checkout/CheckoutEventAnalytics';
import type { SearchProfessionalCardValue } from 'app/components/search-card-experiment/SearchProfessionalCardContext';
import { LoggerService } from 'app/config/logging/LoggerService';
import type { Order } from 'app/services/checkout/Cart';
import type { Identifier } from 'app/services/Identifier';

/** Reports each purchase once. Never throws: a report that fails must not look like a failed payment. */
export function reportPurchase(
  order: Order,
  professionalId: Identifier | undefined,
  from: string | undefined,
  experiment: SearchProfessionalCardValue['experiment'],
): void {
  if (order.isReported) return;
  const { appointment, plan } = order.items;
  const type = appointment?.professionalAddress ? 'presencial' : 'online';
  CheckoutAT.paid({ cartId: order.id, appointmentId: appointment?.id, plan: plan?.id, from, type });
  try {
    CheckoutEventAnalytics.purchase(order, professionalId, from);
  } catch (error) {
    LoggerService.error(error, { scope: 'reportPurchase', cartId: order.id });
  }
  InsiderPurchase.purchase(order, from);
  if (appointment) experiment.complete({ from });
}
