import type { Subscription } from 'app/services/account/Subscription';
import type { Service } from 'local-service/Service';
import { describeSubscription } from './describeSubscription';

/** A cancelled plan runs to the end of its period. */
export function subscriptionsOf(service: Service, userId: string): Subscription[] {
  return service.state.subscriptions
    .filter((record) => record.userId === userId)
    .map((record) => {
      const isOver = record.canceledAt && new Date(record.currentPeriodEndsAt) < service.now();
      return { ...describeSubscription(record), ...(isOver && { status: 'canceled', active: false }) };
    });
}

export const companyPlansOf = (service: Service, userId: string) =>
  subscriptionsOf(service, userId).filter(({ plan }) => plan.type === 'corporate_subscription');
