import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const notificationSettingsScreens = {
  NotificationSettingsStack: () => comingSoonScreen('NOTIFICATION_SETTINGS'),
};
