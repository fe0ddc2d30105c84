import type { ReportedNotification } from 'app/platform/local-notifications/LocalNotifications';

/** A feature that reminds the user of something. */
export interface SchedulerRegistration {
  id: string;
  /** The name of its Android channel. */
  description: string;
  /** Runs for a tap on one of its reminders, in place of `defaultCallback`. */
  callback?: (notification: ReportedNotification) => unknown;
  template?: unknown;
  /** Its reminders outlive a sign-out. */
  keepAcrossLogins?: boolean;
}
