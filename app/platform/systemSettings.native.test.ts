import { startActivityAsync } from 'expo-intent-launcher';
import notifee from 'react-native-notify-kit';

jest.mock('expo-intent-launcher', () => ({ ActivityAction: {}, startActivityAsync: jest.fn() }));
jest.mock('react-native-notify-kit', () => require('react-native-notify-kit/jest-mock'));

const { systemSettings } = jest.requireActual<typeof import('./systemSettings.native')>('./systemSettings.native');

function setExactAlarms(isAllowed: boolean) {
  jest.mocked(notifee.getNotificationSettings).mockResolvedValue({ android: { alarm: Number(isAllowed) } } as never);
}

test('the exact-alarm permission is read from the system, not from the answer of its settings screen', async () => {
  setExactAlarms(false);
  jest.mocked(startActivityAsync).mockImplementation(async () => {
    setExactAlarms(true);
    return { resultCode: 0 };
  });
  expect(await systemSettings.checkIsScheduleExactAlarmPermission()).toBe(false);
  expect(await systemSettings.askScheduleExactAlarmPermission()).toBe(true);

  setExactAlarms(false);
  expect(await systemSettings.checkIsScheduleExactAlarmPermission()).toBe(false);
});
