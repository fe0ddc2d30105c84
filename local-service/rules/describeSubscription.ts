import type { Subscription } from 'app/services/account/Subscription';
import { PLAN_OFFERS } from 'local-service/data/plans';
import type { ISubscriptionRecord } from 'local-service/data/subscriptions';
import { found } from 'local-service/http/found';

/** A company plan is "incomplete" until the last of its steps, validation and terms, is done. */
export function describeSubscription({ userId: _, ...record }: ISubscriptionRecord): Subscription {
  const { plan, sessionsPerMonth } = found(
    PLAN_OFFERS.find((offer) => offer.plan.id === record.planId),
    'PlanNotFound',
  );
  const hasStepsLeft =
    (plan.validationField && !record.validationCode) || (plan.acceptTerms && !record.acceptedTermsAt);
  const statusInForce = hasStepsLeft ? 'incomplete' : 'active';
  const status = record.canceledAt ? 'canceled' : statusInForce;
  const credits = { available: hasStepsLeft ? 0 : sessionsPerMonth };
  return { acceptedTermsAt: null, canceledAt: null, ...record, status, active: status === 'active', credits, plan };
}
