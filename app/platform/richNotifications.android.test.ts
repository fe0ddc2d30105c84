import { delay } from 'app/utils/delay';
import notifee from 'react-native-notify-kit';

jest.mock('react-native-notify-kit', () => require('react-native-notify-kit/jest-mock'));

const notification = { id: 'c1', data: { talkjs: '{}' }, android: { timestamp: 1 } };

test.each([
  ['the tapped notification opens the app', { notification, pressAction: { id: 'open-chat' } }, ['c1']],
  ['Android restores an app that such a tap once opened', { notification }, []],
  ['the app is opened by its icon', null, []],
])('which conversation opens when %s', async (_case, initial, opened) => {
  jest.mocked(notifee.getInitialNotification).mockResolvedValue(initial as never);
  const report = jest.fn();
  jest.requireActual('./richNotifications.android').richNotifications.watchTaps(report);
  await delay(0);
  expect(report.mock.calls.map(([{ id }]) => id)).toEqual(opened);
});
