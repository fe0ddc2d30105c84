import { watchDataPushes } from './dataPushes.vendor';
import { localNotifications } from './localNotifications';

type Listener = (push: object) => Promise<void>;
const mockListeners: { inFront?: Listener; inBackground?: Listener } = {};
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging() {},
  onMessage(_messaging: unknown, listener: Listener) {
    mockListeners.inFront = listener;
  },
  setBackgroundMessageHandler(_messaging: unknown, listener: Listener) {
    mockListeners.inBackground = listener;
  },
}));

const data = { deeplink: 'velmori://sessions' };
const withText = { notification: { title: 'Sua sessão', body: 'Começa em dez minutos' } };

test.each([
  ['without a text, the app in front', 'inFront', {}, 1, []],
  ['without a text, the app in the background', 'inBackground', {}, 1, []],
  ['with a text, the app in front', 'inFront', withText, 0, [{ id: '1', data }]],
  ['a chat message with a text, the app in front', 'inFront', { ...withText, data: { talkjs: '{}' } }, 1, []],
  ['with a text, which Android draws in the background', 'inBackground', withText, 0, []],
] as const)('who draws a push: %s', async (_case, arrival, push, reports, shown) => {
  const report = jest.fn();
  watchDataPushes(report);
  await mockListeners[arrival]?.({ messageId: '1', data, ...push });
  expect(report).toHaveBeenCalledTimes(reports);
  expect(await localNotifications.listShown()).toEqual(shown);
});
