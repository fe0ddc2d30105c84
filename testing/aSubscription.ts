import type { Subscription, SubscriptionPlan } from 'app/services/account/Subscription';

/** An active company plan, with whatever differs. */
export function aSubscription(differences?: Partial<Subscription>, plan?: Partial<SubscriptionPlan>): Subscription {
  return {
    id: 'company',
    planId: 'plan',
    status: 'active',
    active: true,
    plan: { id: 'plan', name: 'Plano Aurora', type: 'corporate_subscription', ...plan },
    ...differences,
  };
}
