import type { SubscriptionPlan } from 'app/services/account/Subscription';

export const MY_SUBSCRIPTIONS_SCREEN = 'mySubscriptions';
export const CANCEL_SUBSCRIPTION_SCREEN = 'cancelSubscription';

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    [CANCEL_SUBSCRIPTION_SCREEN]: { suggestedPlan: SubscriptionPlan };
  }
}
