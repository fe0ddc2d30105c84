import { ApplicationSettings } from 'app/notifications/application-settings/ApplicationSettings';
import { PushNotificationService } from 'app/notifications/push/PushNotificationService';
import { os } from 'app/platform/os';
import { reminderChannels } from './reminderChannels';
import { BlockedChannelError, PermissionError, ScheduleExactAlarmPermissionError } from './reminderErrors';

/** Asks for whatever the scheduler's reminders need in order to show, and throws at the first thing that is refused. */
export async function ensureCanRemind(schedulerId: string, channelName?: string): Promise<void> {
  const isAllowed =
    (await PushNotificationService.isNotificationEnabled()) || (await PushNotificationService.requestPermission());
  if (!isAllowed) throw new PermissionError();
  if (os.name !== 'android') return;

  const hasExactAlarms =
    (await ApplicationSettings.checkIsScheduleExactAlarmPermission()) ||
    (await ApplicationSettings.askScheduleExactAlarmPermission());
  if (!hasExactAlarms) throw new ScheduleExactAlarmPermissionError();

  await reminderChannels.create(schedulerId, channelName);
  if (!(await reminderChannels.isEnabled(schedulerId))) {
    throw new BlockedChannelError(await reminderChannels.detailsOf(schedulerId));
  }
}
