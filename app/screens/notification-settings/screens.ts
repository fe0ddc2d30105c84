export const notificationSettingsScreens = {
  NotificationSettingsStack: () =>
    (require('./NotificationSettingsStack') as typeof import('./NotificationSettingsStack')).NotificationSettingsStack,
};
