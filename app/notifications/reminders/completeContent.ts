import type { NotificationContent } from 'app/platform/local-notifications/LocalNotifications';
import type { OsName } from 'app/platform/os';

/** Marks the content as the scheduler's and, on Android, gives it the app's icons where it names none. */
export function completeContent(
  content: NotificationContent,
  schedulerId: string,
  system: OsName,
): NotificationContent {
  const marked = { ...content, userInfo: { ...content.userInfo, schedulerId } };
  if (system !== 'android') return marked;
  return {
    ...marked,
    smallIcon: content.smallIcon ?? 'ic_notification',
    largeIcon: content.largeIcon ?? 'ic_notification_large',
  };
}
