import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const notificationFeedScreens = {
  NotificationFeed: () => comingSoonScreen('NOTIFICATION_FEED'),
};
