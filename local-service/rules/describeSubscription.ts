import type { Subscription } from 'app/services/account/Subscription';
import type { ISubscriptionRecord } from 'local-service/data/subscriptions';
import { requirePlanOffer } from './requirePlanOffer';

/** A company plan is "incomplete" until the last of its steps, validation and terms, is done. */
export function describeSubscription({ userId: _, spentOn = [], ...record }: ISubscriptionRecord): Subscription {
  const { plan, sessionsPerMonth } = requirePlanOffer(record.planId);
  const hasStepsLeft =
    (plan.validationField && !record.validationCode) || (plan.acceptTerms && !record.acceptedTermsAt);
  const status = hasStepsLeft ? 'incomplete' : 'active';
  const spent = spentOn.filter((appointment) => appointment.status !== 'cancelled').length;
  const credits = sessionsPerMonth > 0 ? { available: hasStepsLeft ? 0 : sessionsPerMonth - spent } : undefined;
  return { acceptedTermsAt: null, canceledAt: null, ...record, status, active: status === 'active', credits, plan };
}
