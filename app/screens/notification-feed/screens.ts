export const notificationFeedScreens = {
  NotificationFeed: () => (require('./NotificationFeed') as typeof import('./NotificationFeed')).NotificationFeed,
};
