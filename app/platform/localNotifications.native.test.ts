import { clearSafe } from 'app/services/session/clearSafe';
import { delay } from 'app/utils/delay';
import * as Notifications from 'expo-notifications';

jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  setNotificationHandler() {},
  addNotificationReceivedListener() {},
  addNotificationResponseReceivedListener: jest.fn(),
  clearLastNotificationResponse() {},
  getLastNotificationResponse: jest.fn(),
}));

const data = { deeplink: 'velmori://chat' };

/** Starts the app by a tap, in a process of its own, and gives what is reported. */
async function startBy(trigger: object, contentData: object | null) {
  const request = { identifier: '1', trigger, content: { data: contentData } };
  const response = { notification: { date: 1, request } };
  jest.mocked(Notifications.getLastNotificationResponse).mockReturnValue(response as never);
  const onNotification = jest.fn();
  jest.isolateModules(() =>
    jest.requireActual('./localNotifications.native').localNotifications.configure(onNotification),
  );
  jest.mocked(Notifications.addNotificationResponseReceivedListener).mock.lastCall?.[0](response as never);
  await delay(0);
  return onNotification.mock.calls.flat();
}

test.each([
  ["iOS, another service's push", { type: 'push', payload: { aps: {}, ...data } }, null],
  ['Android, a push', { type: 'push', remoteMessage: { data } }, {}],
  ['a reminder of our own', { type: 'daily', channelId: 'schedule:mood' }, data],
])('the tap that opened the app brings its data, once: %s', async (_case, trigger, contentData) => {
  expect(await startBy(trigger, contentData)).toMatchObject([{ userInteraction: true, data }]);
  // Android restores an app that it has ended with the intent that once opened it, also after a sign-out.
  await clearSafe();
  expect(await startBy(trigger, contentData)).toEqual([]);
});
