import { storage } from 'app/platform/storage';
import { isRecord } from 'app/utils/isRecord';
import type { NotificationChannelDetails, ScheduledLocalNotification } from './LocalNotifications';

export type PendingNotification = Omit<ScheduledLocalNotification, 'date'> & { firesAt: number };

/** What a phone would remember for the app. */
export interface NotificationCenter {
  permission: 'granted' | 'undecided' | 'denied';
  pending: PendingNotification[];
  channels: NotificationChannelDetails[];
}

// The prefix keeps it out of the app's own keys, so it outlives a sign-out as the phone's memory does.
const KEY = 'velmori.notification-center';

export const notificationCenterStorage = {
  /** A record that cannot be read counts as that of a new phone. */
  async read(): Promise<NotificationCenter> {
    const stored: unknown = await storage
      .get(KEY)
      .then((text) => JSON.parse(text ?? 'null'))
      .catch(() => null);
    return isNotificationCenter(stored) ? stored : { permission: 'granted', pending: [], channels: [] };
  },
  write: (center: NotificationCenter) => storage.set(KEY, JSON.stringify(center)),
};

function isNotificationCenter(value: unknown): value is NotificationCenter {
  return isRecord(value) && Array.isArray(value.pending) && Array.isArray(value.channels);
}
