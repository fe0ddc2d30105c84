import { switchOs } from 'app/platform/os';
import { recorded } from 'app/platform/recorder';
import { trackingControl } from 'app/platform/tracking';
import { AppTrackingTransparencyServiceImpl } from './AppTrackingTransparencyService';
import { ATTClass } from './ConformAppTrackingTransparency';

const advertiserTracking = () => recorded('tracking').findLast(({ call }) => call === 'setAdvertiserTracking')?.args[0];

test.each([
  ['android', 34, 'denied', { authorized: true, denied: false, canRequest: false }],
  ['ios', '14.4.2', 'not-determined', { authorized: false, required: false, canRequest: false }],
  ['ios', '14.5', 'not-determined', { authorized: false, required: true, canRequest: true }],
  ['ios', '17.2', 'denied', { authorized: false, denied: true, canRequest: false }],
  ['ios', '17.2', 'restricted', { authorized: false, denied: false, canRequest: false }],
  ['ios', '17.2', 'unavailable', { authorized: true, required: false }],
] as const)('%s %s with the status "%s"', async (name, version, status, expected) => {
  switchOs(name, version);
  trackingControl.set(status);
  const service = new AppTrackingTransparencyServiceImpl();
  new ATTClass(service).init();
  expect(advertiserTracking()).toBe(false);

  await service.getTrackingStatus();

  expect(service.getStatus()).toMatchObject(expected);
  expect(advertiserTracking()).toBe(expected.authorized);
});

test('advertiser tracking goes on once the person allows it', async () => {
  switchOs('ios', '17.2');
  trackingControl.set('not-determined', 'authorized');
  const service = new AppTrackingTransparencyServiceImpl();
  new ATTClass(service).init();

  expect(await service.requestPermission()).toBe(true);
  expect(advertiserTracking()).toBe(true);
});
