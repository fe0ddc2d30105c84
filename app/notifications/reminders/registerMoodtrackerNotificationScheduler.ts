import { ActionTracker } from 'app/analytics/ActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';
import { I18n } from 'app/config/translations/I18n';
import type { ReportedNotification } from 'app/platform/local-notifications/LocalNotifications';
import { SCHEDULER_ID } from './SCHEDULER_ID';
import { SchedulerNotification } from './SchedulerNotification';

export function registerMoodtrackerNotificationScheduler(): Promise<boolean> {
  return SchedulerNotification.registerScheduler({
    id: SCHEDULER_ID,
    description: I18n.t('MOODTRACKER_DIARY.SETTINGS.REMINDER.CHANNEL_DESCRIPTION'),
    callback: onTap,
  });
}

function onTap(notification: ReportedNotification): void {
  ActionTracker.track({
    scope: SCOPE_TYPE.Moodtracker,
    subscope: SUBSCOPE_TYPE.Moodtracker,
    item: ITEM_TYPE.Notification,
    interaction: INTERACTION_TYPE.Click,
  });
  SchedulerNotification.defaultCallback(notification);
}
