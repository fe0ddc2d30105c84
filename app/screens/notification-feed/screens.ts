import { NotificationFeed } from './NotificationFeed';

export const notificationFeedScreens = {
  NotificationFeed: () => NotificationFeed,
};
