import { localNotifications } from 'app/platform/localNotifications';
import type { NotificationSettings } from './SystemSettings';

/** The same on phones and in the browser: the notification center knows all of it. */
export const notificationSettings: NotificationSettings = {
  notificationsEnabled: async () => (await localNotifications.checkPermissions()).alert,

  notificationChannelEnabled: async (id) =>
    (await localNotifications.listChannels()).some((channel) => channel.id === id && channel.enabled),

  notificationChannelsDetails: () => localNotifications.listChannels(),

  async createNotificationChannel(channel) {
    await localNotifications.createChannel(channel);
    if (!(await localNotifications.channelExists(channel.id))) {
      throw new Error(`The channel "${channel.id}" could not be created`);
    }
  },

  async checkPermissions() {
    const { alert, canRequest } = await localNotifications.checkPermissions();
    if (alert) return 'granted';
    return canRequest ? 'denied' : 'never_ask_again';
  },
};
