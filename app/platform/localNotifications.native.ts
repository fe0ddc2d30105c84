import { Emitter } from 'app/utils/Emitter';
import * as Notifications from 'expo-notifications';
import { Linking } from 'react-native';
import { appActivity } from './appActivity';
import { isNewTap } from './local-notifications/isNewTap';
import type {
  LocalNotification,
  LocalNotifications,
  NotificationPermissions,
  ReportedNotification,
  ScheduledLocalNotification,
} from './local-notifications/LocalNotifications';

const { AndroidImportance, SchedulableTriggerInputTypes } = Notifications;

const IMPORTANCE_BY_ANDROID_LEVEL = [
  AndroidImportance.NONE,
  AndroidImportance.MIN,
  AndroidImportance.LOW,
  AndroidImportance.DEFAULT,
  AndroidImportance.HIGH,
  AndroidImportance.MAX,
];

const events = new Emitter<{ permission: boolean }>();
/** What `show` has put up is not reported as arrived, or the app would show it again, without end. */
const shownByApp = new Set<string>();
let wasAllowed: boolean | undefined;

/** Icons come from the app configuration, and the library draws no picture in a local notification. */
function toRequest({ id, title, message, userInfo, priority, importance }: LocalNotification) {
  return {
    identifier: String(id),
    content: { title, body: message, data: userInfo ?? {}, priority: priority ?? importance, sound: true },
  };
}

function toTrigger({
  date,
  repeatType,
  channelId,
}: ScheduledLocalNotification): Notifications.NotificationTriggerInput {
  const time = { channelId, hour: date.getHours(), minute: date.getMinutes() };
  if (repeatType === 'day') return { type: SchedulableTriggerInputTypes.DAILY, ...time };
  if (repeatType === 'week') return { type: SchedulableTriggerInputTypes.WEEKLY, weekday: date.getDay() + 1, ...time };
  return { type: SchedulableTriggerInputTypes.DATE, date, channelId };
}

function toReport({ request }: Notifications.Notification, userInteraction: boolean): ReportedNotification {
  const { identifier, trigger, content } = request;
  const channelId = trigger && 'channelId' in trigger ? (trigger.channelId ?? undefined) : undefined;
  const pushData = trigger && 'remoteMessage' in trigger ? trigger.remoteMessage?.data : undefined;
  // iOS keeps the members of another service's push in the payload alone.
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  return { id: identifier, channelId, userInteraction, data: { ...payload, ...pushData, ...content.data } };
}

async function checkPermissions(): Promise<NotificationPermissions> {
  const { granted, canAskAgain, ios } = await Notifications.getPermissionsAsync();
  const alert = ios?.allowsAlert ?? granted;
  const badge = ios?.allowsBadge ?? granted;
  const sound = ios?.allowsSound ?? granted;
  return { alert, badge, sound, authorizationStatus: ios?.status, canRequest: canAskAgain && !granted };
}

/** The phone announces no change of the permission, so it is compared with the last reading. */
async function refreshPermission(): Promise<boolean> {
  const { alert, badge, sound } = await checkPermissions();
  const isAllowed = alert || badge || sound;
  const hasChanged = wasAllowed === !isAllowed;
  wasAllowed = isAllowed;
  if (hasChanged) events.emit('permission', isAllowed);
  return isAllowed;
}

async function channelExists(id: string): Promise<boolean> {
  return Boolean(await Notifications.getNotificationChannelAsync(id));
}

export const localNotifications: LocalNotifications = {
  configure(onNotification) {
    Notifications.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: true,
        shouldSetBadge: false,
      }),
    });
    Notifications.addNotificationReceivedListener((notification) => {
      if (!shownByApp.delete(notification.request.identifier)) onNotification(toReport(notification, false));
    });

    async function reportTap(response: Notifications.NotificationResponse | null) {
      if (!response) return;
      Notifications.clearLastNotificationResponse();
      const { request, date } = response.notification;
      if (await isNewTap(`${request.identifier}@${date}`)) onNotification(toReport(response.notification, true));
    }
    Notifications.addNotificationResponseReceivedListener(reportTap);
    reportTap(Notifications.getLastNotificationResponse());
  },
  async show(notification) {
    const { id, channelId } = notification;
    shownByApp.add(String(id));
    await Notifications.scheduleNotificationAsync({
      ...toRequest(notification),
      trigger: channelId ? { channelId } : null,
    });
  },
  async schedule(notification) {
    await Notifications.scheduleNotificationAsync({ ...toRequest(notification), trigger: toTrigger(notification) });
  },
  cancel: Notifications.cancelScheduledNotificationAsync,
  cancelAll: Notifications.cancelAllScheduledNotificationsAsync,
  listPending: async () =>
    (await Notifications.getAllScheduledNotificationsAsync()).map(({ identifier }) => ({ id: identifier })),
  listShown: async () => (await Notifications.getPresentedNotificationsAsync()).map((shown) => toReport(shown, false)),
  dismiss: Notifications.dismissNotificationAsync,
  dismissAll: Notifications.dismissAllNotificationsAsync,

  channelExists,
  async createChannel({ id, name, description, importance, vibrate, sound = true, group }) {
    if (await channelExists(id)) return false;
    if (group) await Notifications.setNotificationChannelGroupAsync(group.id, group);
    const channel = await Notifications.setNotificationChannelAsync(id, {
      name,
      description,
      groupId: group?.id,
      importance: IMPORTANCE_BY_ANDROID_LEVEL[importance] ?? AndroidImportance.DEFAULT,
      enableVibrate: vibrate,
      ...(sound ? {} : { sound: null }),
    });
    return channel !== null;
  },
  listChannels: async () =>
    (await Notifications.getNotificationChannelsAsync()).map(({ id, name, importance }) => ({
      id,
      name: name ?? id,
      enabled: importance !== AndroidImportance.NONE,
    })),

  checkPermissions,
  async requestPermission({ fallbackToSettings } = {}) {
    if (await refreshPermission()) return true;
    if ((await checkPermissions()).canRequest) await Notifications.requestPermissionsAsync();
    else if (fallbackToSettings) await Linking.openSettings();
    return refreshPermission();
  },
  onPermissionChange(listener) {
    void refreshPermission();
    const stopWatching = appActivity.subscribe((activity) => activity === 'foreground' && refreshPermission());
    const unsubscribe = events.on('permission', listener);
    return () => {
      stopWatching();
      unsubscribe();
    };
  },
};
