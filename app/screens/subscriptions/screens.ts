import { SubscriptionStack } from './SubscriptionStack';

export const subscriptionsScreens = {
  SubscriptionStack: () => SubscriptionStack,
};
