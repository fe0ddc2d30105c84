import './notificationInbox';
import { watchDataPushes } from 'app/platform/dataPushes';
import { localNotifications } from 'app/platform/localNotifications';

jest.mock('app/platform/dataPushes');

test('a marketing push that wakes a closed app is drawn before the phone lets the app go', async () => {
  const onPush = jest.mocked(watchDataPushes).mock.lastCall?.[0];
  const data = { source: 'Insider', message: 'Oi', channel: '{"channel_name":"Novidades","importance":4}' };
  await onPush?.({ id: '1', userInteraction: false, data });
  expect(await localNotifications.listShown()).toMatchObject([{ id: '1', data }]);
});
