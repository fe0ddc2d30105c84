import { delay } from 'app/utils/delay';
import notifee, { EventType } from 'react-native-notify-kit';

jest.mock('react-native-notify-kit', () => require('react-native-notify-kit/jest-mock'));

const notification = { id: 'c1', data: { talkjs: '{}' }, android: { timestamp: 1 } };

/** Starts the app in a process of its own, with the notification that Android names as the one that opened it. */
function start() {
  jest.mocked(notifee.getInitialNotification).mockResolvedValue({ notification } as never);
  const report = jest.fn();
  jest.isolateModules(() => jest.requireActual('./richNotifications.android').richNotifications.watchTaps(report));
  return report;
}

test('a tap opens its conversation once, also when Android later restores the app', async () => {
  const report = start();
  // The tap comes as an event too.
  await jest.mocked(notifee.onBackgroundEvent).mock.lastCall?.[0]({ type: EventType.PRESS, detail: { notification } });
  await delay(0);
  expect(report).toHaveBeenCalledTimes(1);

  const reportAgain = start();
  await delay(0);
  expect(reportAgain).not.toHaveBeenCalled();
});
