import type { Subscription } from 'app/services/account/Subscription';
import { awaitsActivation, isPaymentOnly } from './paymentOnlyPlans';

/** Whether the user's sessions can be paid through a company plan alone. */
export function analyzeIsSubscriptionForPaymentOnly(companyPlans: Subscription[] = []): boolean {
  return companyPlans.filter(isPaymentOnly).some((plan) => plan.status === 'active' || awaitsActivation(plan));
}
