import type { NotificationContent } from 'app/platform/local-notifications/LocalNotifications';
import type { Repetition } from './Repetition';

/** One reminder, as the registry keeps it. */
export interface ScheduledNotificationRecord {
  notification: NotificationContent;
  id: number;
  /** The phone's ids: one, or one for each weekday of a set. */
  notificationIds: number[];
  /** When it fires first; for a weekday set, from when on. */
  date: Date;
  /** `date` as the user reads it, such as "2030-05-06T19:00", whatever the time zone. Older records lack it. */
  clockTime?: string;
  /** The phone's time zone when it got the reminder. */
  timeZone?: string;
  schedulerId: string;
  repetition?: Repetition;
  allowWhileIdle?: boolean;
  paused?: boolean;
}

export type RecordsByScheduler = Record<string, ScheduledNotificationRecord[]>;
