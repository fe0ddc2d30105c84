import { LoggerService } from 'app/config/logging/LoggerService';
import { GTMBridgeControl } from 'app/platform/GTMBridge';
import { recorded } from 'app/platform/recorder';
import { crmApi } from 'app/services/crm/crmApi';
import { GTMApi } from './GTMApi';

const calls = () => recorded().map(({ door, call, args }) => [`${door}.${call}`, ...args]);

beforeAll(() => GTMApi.startListening());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  [
    'trackFirebaseEvent',
    { eventName: 'e', delay: 'soon', a: 'true', b: 'TRUE', c: null },
    [['productAnalytics.logEvent', 'e', { a: true, b: 'TRUE' }]],
  ],
  ['tagOneSignalUser', { oneSignalKey: 'plan', oneSignalValue: 'gold' }, [['pushClient.addTag', 'plan', 'gold']]],
  ['tagOneSignalUser', { oneSignalKey: 'plan', oneSignalValue: 'false' }, []],
  ['trackFacebookEvent', { eventName: 'e' }, [['advertisingEvents.logEvent', 'e', {}], ['advertisingEvents.flush']]],
  [
    'trackFacebookPurchase',
    { eventName: 'e', value: '9.5' },
    [['advertisingEvents.logPurchase', 9.5, 'BRL', { eventName: 'e' }], ['advertisingEvents.flush']],
  ],
  ['branchSetUserIdentity', { identity: 'ana' }, [['attribution.setIdentity', 'ana']]],
  ['trackBranchEvent', { eventName: 'Purchase', a: 1 }, [['attribution.logStandardEvent', 'Purchase', { a: 1 }]]],
  ['trackBranchEvent', { eventName: 'booked' }, [['attribution.logCustomEvent', 'booked', {}]]],
  ['trackInsiderEvent', { eventName: 'e' }, [['engagement.sendEvent', 'e', {}]]],
  ['noSuchFunction', { eventName: 'e' }, []],
])('the tag %s with %j', (functionName, args, expected) => {
  GTMBridgeControl.trigger({ functionName, ...args });
  expect(calls()).toEqual(expected);
});

test('an event can be delayed', () => {
  jest.useFakeTimers();
  GTMBridgeControl.trigger({ functionName: 'trackFirebaseEvent', eventName: 'e', delay: '1500' });
  jest.advanceTimersByTime(1499);
  expect(calls()).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(calls()).toEqual([['productAnalytics.logEvent', 'e', {}]]);
});

test.each([
  ['trackMauticProperties', { tag_1: 'a', tag_2: '', city: 'SP', isNew: 'false' }, [[['a'], { city: 'SP' }]]],
  ['trackMauticTags', { my_tag_12x: 'a', tag_x: 'b' }, [[['a'], undefined]]],
  ['trackMauticTags', { city: 'SP' }, []],
])('the tag %s with %j', (functionName, args, expected) => {
  const sync = jest.spyOn(crmApi, 'dispatchCRMSync').mockResolvedValue({});
  GTMBridgeControl.trigger({ functionName, eventName: 'ignored', ...args });
  expect(sync.mock.calls).toEqual(expected);
});

test.each([
  ['', 'No functionName parameter in GTM Tag.'],
  ['branchSetUserIdentity', 'Tried to set identity but no identity sent. + function name: branchSetUserIdentity'],
])('a faulty tag "%s" is logged', (functionName, message) => {
  const logError = jest.spyOn(LoggerService, 'error').mockReturnValue();
  GTMBridgeControl.trigger({ functionName });
  expect(logError).toHaveBeenCalledWith(new Error(message));
});
