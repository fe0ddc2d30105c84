import type { NotificationChannels } from 'app/services/notifications/NotificationPreferences';

type Channel = keyof NotificationChannels;

/** An entry's channels in their own order, without those that are switched off above it or unknown to the app. */
export function shownChannels(channels: NotificationChannels, general?: NotificationChannels): Channel[] {
  return Object.keys(channels)
    .filter((key) => key === 'push' || key === 'email')
    .filter((channel) => !general || general[channel]);
}
