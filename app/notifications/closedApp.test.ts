import './notificationInbox';
import { watchDataPushes } from 'app/platform/dataPushes';
import { recorded } from 'app/platform/recorder';

jest.mock('app/platform/dataPushes');

test('a marketing push that wakes a closed app is drawn before the phone lets the app go', async () => {
  const onPush = jest.mocked(watchDataPushes).mock.lastCall?.[0];
  await onPush?.({ id: '1', userInteraction: false, data: { source: 'Insider', message: 'Oi' } });
  expect(recorded('localNotifications')).toMatchObject([{ call: 'show', args: [{ message: 'Oi' }] }]);
});
