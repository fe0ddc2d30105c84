import type { SubscriptionsResponse } from 'app/services/account/Subscription';
import type { AnalyticsUser } from './AnalyticsUser';

/** A list that is absent or empty changes nothing. */
export function toSubscriptionProperties({
  subscriptions,
  corporate,
}: Partial<SubscriptionsResponse>): Partial<AnalyticsUser> {
  const properties: Partial<AnalyticsUser> = {};
  if (subscriptions?.length) {
    properties.isCustomer = true;
    properties.periodicallySubscription = subscriptions
      .filter(({ status }) => status === 'active')
      .map(({ plan }) => plan.id);
  }
  if (corporate?.length) {
    properties.corporateSubscription = corporate.map(({ subscriptionId, id }) => subscriptionId ?? id);
    properties.corporate_incomplete = corporate.some(({ status }) => status === 'incomplete');
    properties.corporate_active = corporate.some(({ status }) => status === 'active');
  }
  return properties;
}
