import { dayAt } from 'local-service/data/dayAt';
import type { ISubscriptionRecord } from 'local-service/data/subscriptions';
import type { Service } from 'local-service/Service';

/** A company plan whose first period begins today. */
export function newSubscription(service: Service, userId: string, planId: string): ISubscriptionRecord {
  return {
    id: String(service.nextId()),
    userId,
    planId,
    currentPeriodStartsAt: dayAt(service.now(), 0, 0),
    currentPeriodEndsAt: dayAt(service.now(), 30, 0),
  };
}
