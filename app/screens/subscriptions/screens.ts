import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const subscriptionsScreens = {
  SubscriptionStack: () => comingSoonScreen('SUBSCRIPTIONS'),
};
