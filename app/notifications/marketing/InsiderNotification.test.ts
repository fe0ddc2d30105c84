import { LoggerService } from 'app/config/logging/LoggerService';
import { device } from 'app/platform/device';
import { engagementControl } from 'app/platform/engagement';
import { localNotifications, localNotificationsControl } from 'app/platform/localNotifications';
import { switchOs } from 'app/platform/os';
import { clearRecorded, recorded } from 'app/platform/recorder';
import { storeAwaitHasValue } from 'app/store/storeAwaitHasValue';
import { InsiderEventType } from './InsiderEventType';
import { InsiderNotificationClass } from './InsiderNotification';

jest.mock('app/store/storeAwaitHasValue');

const LINK = 'https://exemplo.com.br/oferta';
const data = {
  source: 'Insider',
  title: 'Olá',
  message: 'Uma novidade',
  image_url: 'picture.png',
  deeplink: LINK,
  channel: '{"channel_name":"Novidades","importance":4,"is_vibration_enabled":1}',
};

const calls = (door?: string) => recorded(door).map(({ call, args }) => [call, ...args]);
const settle = () => new Promise((resolve) => setImmediate(resolve));

let insider: InsiderNotificationClass;

beforeEach(() => {
  jest.mocked(storeAwaitHasValue).mockResolvedValue(true);
  insider = new InsiderNotificationClass();
  clearRecorded();
});
afterEach(() => jest.restoreAllMocks());

test('it registers for pushes only while they are allowed, and logs out with the user', () => {
  const addEventListener = jest.fn();
  insider.initialize({ addEventListener });
  const { login, logout } = Object.fromEntries(addEventListener.mock.calls);

  login({ enabled: false });
  login({ enabled: true });
  logout();
  expect(calls()).toEqual([['registerForPushes', { quietPermission: true }], ['showPushesInForeground'], ['logOut']]);
});

test('Android draws data pushes on a channel that is made once, and a tap opens the link', async () => {
  const channelId = `${device.bundleId}.Insider`;
  const finish = jest.fn();
  await insider.onNotification({ id: '1', userInteraction: false, data, finish });
  await insider.onNotification({ id: '2', userInteraction: false, data });

  const content = {
    channelId,
    title: 'Olá',
    message: 'Uma novidade',
    importance: 'high',
    bigPictureUrl: 'picture.png',
  };
  expect(calls()).toEqual([
    ['createChannel', { id: channelId, name: 'Novidades', importance: 4, vibrate: true, sound: false }],
    ['shown', { id: '1', ...content, userInfo: data }],
    ['shown', { id: '2', ...content, userInfo: data }],
  ]);
  expect(finish).toHaveBeenCalledTimes(1);

  localNotifications.configure((notification) => insider.onNotification(notification));
  await localNotificationsControl.tap('1');
  await settle();
  expect(calls('urlOpener')).toEqual([['open', LINK]]);
});

test.each([
  ['on iOS, which draws them itself', 'ios', data, 0],
  ['with a broken channel', 'android', { ...data, channel: '{' }, 1],
  ['without data', 'android', undefined, 1],
] as const)('no push is drawn %s', async (_case, osName, pushData, errorCount) => {
  switchOs(osName);
  const logError = jest.spyOn(LoggerService, 'error').mockReturnValue();
  const finish = jest.fn();
  await insider.onNotification({ id: '1', userInteraction: false, data: pushData, finish });

  expect(calls()).toEqual([]);
  expect(finish).not.toHaveBeenCalled();
  expect(logError).toHaveBeenCalledTimes(errorCount);
});

test.each([
  ['a tap on a push', InsiderEventType.NOTIFICATION_OPEN, { deeplink: LINK, ins_dl_url_scheme: 'tel:1' }, [LINK]],
  ['a button of a message', InsiderEventType.INAPP_BUTTON_CLICK, { ins_dl_url_scheme: LINK }, [LINK]],
  ['a link that nothing opens', InsiderEventType.NOTIFICATION_OPEN, { deeplink: 'unknown://x' }, []],
  ['a message that was only seen', InsiderEventType.INAPP_SEEN, { deeplink: LINK }, []],
])('what opens once the welcome flow is ready: %s', async (_case, type, eventData, opened) => {
  let becomeReady = (_isReady: boolean) => {};
  jest.mocked(storeAwaitHasValue).mockReturnValue(new Promise((resolve) => (becomeReady = resolve)));
  engagementControl.emit(type, eventData);
  await settle();
  expect(calls()).toEqual([]);

  becomeReady(true);
  await settle();
  expect(calls('urlOpener').map(([, link]) => link)).toEqual(opened);
});
