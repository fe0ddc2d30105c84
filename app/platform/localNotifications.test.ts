import { localNotifications, localNotificationsControl } from './localNotifications';
import { pushClient } from './pushClient';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const MONDAY = new Date(2030, 0, 7, 18);

const onNotification = jest.fn();
const reminder = (id: number, fields = {}) => ({
  id,
  message: 'Como foi seu dia?',
  channelId: 'mood',
  userInfo: { deeplink: 'velmori://diary' },
  date: new Date(Date.now() + MINUTE),
  ...fields,
});
const reportedIds = () => onNotification.mock.calls.map(([{ id }]) => id);

beforeEach(() => {
  jest.useFakeTimers({ now: MONDAY });
  onNotification.mockReset();
  localNotifications.configure(onNotification);
});
afterEach(() => jest.useRealTimers());

test('reminders outlive a reload and fire on time: once, every day, or not at all when cancelled', async () => {
  await localNotifications.schedule(reminder(1));
  await localNotifications.schedule(reminder(2, { repeatType: 'day' }));
  await localNotifications.schedule(reminder(3));
  await localNotifications.cancel('3');
  localNotificationsControl.unload();
  localNotifications.configure(onNotification);

  await jest.advanceTimersByTimeAsync(MINUTE - 1);
  expect(reportedIds()).toEqual([]);
  await jest.advanceTimersByTimeAsync(1);
  expect(reportedIds()).toEqual(['1', '2']);

  jest.setSystemTime(Date.now() + 3 * DAY);
  await jest.advanceTimersByTimeAsync(5 * MINUTE);
  expect(reportedIds()).toEqual(['1', '2', '2']);
  expect(await localNotifications.listPending()).toEqual([{ id: '2' }]);
});

test.each([
  ['one for the past', { date: -DAY }, undefined],
  ['a daily one, whatever its date', { date: 9 * DAY + MINUTE, repeatType: 'day' }, MINUTE],
  ['a daily one for an earlier hour', { date: -60 * MINUTE, repeatType: 'day' }, DAY - 60 * MINUTE],
  ['a weekly one, whatever its date', { date: 9 * DAY, repeatType: 'week' }, 2 * DAY],
])('when a reminder first fires: %s', async (_case, { date, ...fields }, expected) => {
  await localNotifications.schedule(reminder(1, { ...fields, date: new Date(MONDAY.getTime() + date) }));
  const firedAfter: number[] = [];
  onNotification.mockImplementation(() => firedAfter.push(Date.now() - MONDAY.getTime()));
  await jest.advanceTimersByTimeAsync(3 * DAY);
  expect(firedAfter[0]).toBe(expected);
});

test('only a tap is reported as an interaction', async () => {
  await localNotifications.schedule(reminder(1));
  await jest.advanceTimersByTimeAsync(MINUTE);
  await localNotificationsControl.tap();

  const report = { id: '1', channelId: 'mood', data: { deeplink: 'velmori://diary' } };
  expect(onNotification.mock.calls).toEqual([
    [{ ...report, userInteraction: false }],
    [{ ...report, userInteraction: true }],
  ]);
});

test.each([
  ['without the permission', () => localNotificationsControl.setPermission('denied')],
  ['on a channel that is switched off', () => localNotificationsControl.setChannelEnabled('mood', false)],
])('nothing shows %s', async (_case, refuse) => {
  await localNotifications.createChannel({ id: 'mood', name: 'Humor', importance: 5, vibrate: true });
  await localNotifications.schedule(reminder(1));
  await refuse();
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect(onNotification).not.toHaveBeenCalled();
});

test.each([
  ['undecided', true],
  ['denied', false],
] as const)('the push client shares the permission: asking while it is %s', async (permission, isGranted) => {
  await localNotificationsControl.setPermission(permission);
  const onChange = jest.fn();
  const unsubscribe = pushClient.onPermissionChange(onChange);

  expect(await pushClient.canRequestPermission()).toBe(isGranted);
  expect(await pushClient.requestPermission(true)).toBe(isGranted);
  expect((await localNotifications.checkPermissions()).alert).toBe(isGranted);
  expect(onChange.mock.calls).toEqual(isGranted ? [[true]] : []);
  unsubscribe();
});
