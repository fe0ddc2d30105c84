import type { AnalyticsUser } from './AnalyticsUser';

type Id = string | number;

export interface SubscriptionLists {
  subscriptions?: readonly { status?: string; plan?: { id?: Id } | null }[] | null;
  corporate?: readonly { status?: string; subscriptionId?: Id | null; id?: Id }[] | null;
}

/** A list that is absent or empty changes nothing. */
export function toSubscriptionProperties({ subscriptions, corporate }: SubscriptionLists): Partial<AnalyticsUser> {
  const properties: Partial<AnalyticsUser> = {};
  if (subscriptions?.length) {
    properties.isCustomer = true;
    properties.periodicallySubscription = subscriptions
      .filter(({ status }) => status === 'active')
      .flatMap(({ plan }) => plan?.id ?? []);
  }
  if (corporate?.length) {
    properties.corporateSubscription = corporate.flatMap(({ subscriptionId, id }) => subscriptionId ?? id ?? []);
    properties.corporate_incomplete = corporate.some(({ status }) => status === 'incomplete');
    properties.corporate_active = corporate.some(({ status }) => status === 'active');
  }
  return properties;
}
