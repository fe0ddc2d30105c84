import type { SubscriptionPlan } from 'app/services/account/Subscription';

/** Something that the main API sells, with the plans by which it can be paid. */
export interface SubscriptionProduct {
  name: string;
  plans: Pick<SubscriptionPlan, 'id' | 'currency' | 'price' | 'period' | 'definition'>[];
}
