import { devConsole } from 'app/analytics/devConsole';
import { UsersAnalytics } from 'app/analytics/user/UsersAnalytics';
import { showFailureToast } from 'app/components/alerts/showFailureToast';
import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { PERSIST_MODAL_KEY } from 'app/components/mood/useMoodTrackerReminderTip';
import { LoggerService } from 'app/config/logging/LoggerService';
import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { I18n } from 'app/config/translations/I18n';
import { useTranslation } from 'app/config/translations/useTranslation';
import { Deeplinks } from 'app/navigation/deep-links/Deeplinks';
import { getDeeplink } from 'app/navigation/deep-links/getDeeplink';
import { useWhenInFront } from 'app/navigation/whenInFront';
import { useNotificationChannelPermission } from 'app/notifications/permission/useNotificationChannelPermission';
import { useNotificationPermission } from 'app/notifications/permission/useNotificationPermission';
import {
  BlockedChannelError,
  PermissionError,
  ScheduleExactAlarmPermissionError,
} from 'app/notifications/reminders/reminderErrors';
import { SCHEDULER_ID } from 'app/notifications/reminders/SCHEDULER_ID';
import { SchedulerNotification } from 'app/notifications/reminders/SchedulerNotification';
import { usePausedScheduledNotification } from 'app/notifications/reminders/usePausedScheduledNotification';
import { MoodTrackerDiaryAT } from 'app/screens/moodtracker/moodTrackers';
import { ConditionalDisplayActionCreators } from 'app/store/conditional-display/ConditionalDisplayActionCreators';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useState } from 'react';

const CHANNEL_ID = SchedulerNotification.getChannelId(SCHEDULER_ID);
const DEFAULT_HOUR = 19;

const registeredTime = (): Date | undefined => SchedulerNotification.list(SCHEDULER_ID)[0]?.date;

/** The daily reminder as the phone has it. What the user wishes shows at once, until the phone has answered. */
export function useMoodReminder() {
  const t = useTranslation('MOODTRACKER_DIARY.SETTINGS.REMINDER');
  const dispatch = useAppDispatch();
  const { show } = useActionAlert();
  const whenInFront = useWhenInFront();
  const { paused } = usePausedScheduledNotification();
  const permission = useNotificationPermission();
  const channel = useNotificationChannelPermission({ id: CHANNEL_ID });
  const [registered, setRegistered] = useState(registeredTime);
  const [wish, setWish] = useState<{ isOn: boolean; time: Date }>();

  const time = wish?.time ?? todayAt(registered);
  // A channel that has not been read yet counts as enabled, or the switch would flicker as the screen opens.
  const isOn = wish?.isOn ?? (registered !== undefined && !paused && permission.granted && channel.enabled !== false);

  async function fulfil(wanted: { isOn: boolean; time: Date }, change: Promise<void>) {
    setWish(wanted);
    await change;
    // The scheduler may have asked for the permission and created the channel, so both are read again.
    await Promise.allSettled([permission.check(), channel.check()]);
    setRegistered(registeredTime());
    setWish((newest) => (newest === wanted ? undefined : newest));
  }

  function remindAt(at: Date): Promise<void> {
    const change = scheduleReminder(at).then(
      () => void dispatch(ConditionalDisplayActionCreators.setDisplayed(PERSIST_MODAL_KEY)),
      (error) => whenInFront(() => explain(error, at)),
    );
    return fulfil({ isOn: true, time: at }, change);
  }

  function explain(error: unknown, at: Date) {
    if (error instanceof PermissionError) return permission.displayError();
    if (error instanceof BlockedChannelError) return channel.displayError();
    const texts = error instanceof ScheduleExactAlarmPermissionError ? 'EXACT_ALARM_ERROR' : 'ERROR_MODAL';
    if (texts === 'ERROR_MODAL') LoggerService.error(error, { scope: 'useMoodReminder' });
    show({
      title: t(`${texts}.TITLE`),
      body: t(`${texts}.BODY`),
      primaryButtonText: t(`${texts}.BUTTON`),
      onPrimaryPress: () => remindAt(at),
    });
  }

  function toggle(turnsOn: boolean): void {
    if (turnsOn) remindAt(time);
    else fulfil({ isOn: false, time }, cancelReminder());
    UsersAnalytics.setProperties({ localNotifications: turnsOn }).catch(devConsole);
  }

  return { time, isOn, toggle, remindAt };
}

function todayAt(time?: Date): Date {
  const today = new Date();
  today.setHours(time?.getHours() ?? DEFAULT_HOUR, time?.getMinutes() ?? 0, 0, 0);
  return today;
}

async function scheduleReminder(time: Date): Promise<void> {
  const { title, message } = getRemoteConfigValue(RemoteConfigKeys.MoodTrackerReminderNotification);
  const userInfo = { deeplink: getDeeplink(Deeplinks.Moodtracker) };
  const isNew = registeredTime() === undefined;
  // `update` even for the first reminder: two quick changes with `schedule` would leave two.
  await SchedulerNotification.update({
    schedulerId: SCHEDULER_ID,
    date: todayAt(time),
    notification: { title, message, priority: 'high', importance: 'high', userInfo },
    repetition: 'day',
    allowWhileIdle: true,
    channelDescription: I18n.t('MOODTRACKER_DIARY.SETTINGS.REMINDER.CHANNEL_DESCRIPTION'),
  });
  if (isNew) MoodTrackerDiaryAT.toggleReminder({ state: 'on' });
}

async function cancelReminder(): Promise<void> {
  if (await SchedulerNotification.cancel(SCHEDULER_ID)) MoodTrackerDiaryAT.toggleReminder({ state: 'off' });
  else showFailureToast();
}
