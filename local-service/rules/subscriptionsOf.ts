import type { Subscription } from 'app/services/account/Subscription';
import type { Service } from 'local-service/Service';
import { describeSubscription } from './describeSubscription';

export function subscriptionsOf(service: Service, userId: string): Subscription[] {
  return service.state.subscriptions.filter((record) => record.userId === userId).map(describeSubscription);
}
