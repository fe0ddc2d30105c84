import { NotificationSettingsStack } from './NotificationSettingsStack';

export const notificationSettingsScreens = {
  NotificationSettingsStack: () => NotificationSettingsStack,
};
