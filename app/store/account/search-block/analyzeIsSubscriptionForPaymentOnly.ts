import type { Subscription } from 'app/services/account/Subscription';
import { awaitsActivation, isPaymentOnly } from './paymentOnlyPlans';

/** Whether the user can pay for sessions only through a company plan. */
export function analyzeIsSubscriptionForPaymentOnly(companyPlans: Subscription[] = []): boolean {
  return companyPlans.filter(isPaymentOnly).some((plan) => plan.status === 'active' || awaitsActivation(plan));
}
