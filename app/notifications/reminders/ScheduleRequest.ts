import type { NotificationContent } from 'app/platform/local-notifications/LocalNotifications';
import type { Repetition } from './Repetition';

export interface ScheduleRequest {
  schedulerId: string;
  /** Only its day, hours and minutes count. A time that has passed moves to its next occurrence. */
  date: Date;
  /** A function is given the `template` of the scheduler's registration. */
  notification: NotificationContent | ((template: unknown) => NotificationContent);
  /** Without one the reminder fires once. */
  repetition?: Repetition;
  /** Names the Android channel, should it have to be created. */
  channelDescription?: string;
  allowWhileIdle?: boolean;
}
