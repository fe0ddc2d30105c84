/*
 * Checks when pinning starts, when remote rules keep it off or end it, and that failures end in
 * the log. Most service tests use newService, which goes round the factory's single instance, so
 * they do not share its state. What reached the platform is read through adapterCalls.
 */
import { LoggerService } from 'app/config/logging/LoggerService';
import { fakeRemoteValues } from 'app/config/remote-config/test-support/fakeRemoteValues';
import { device } from 'app/platform/device';
import { pinning, pinningControl } from 'app/platform/pinning';
import { recorded } from 'app/platform/recorder';
import { delay } from 'app/utils/delay';
import { SSLDisableService } from './SSLDisableService';
import { SSLPinningAdapter } from './SSLPinningAdapter';
import { SSLPinningFactory } from './SSLPinningFactory';
import { SSLPinningService } from './SSLPinningService';

const newService = () => new SSLPinningService({ sslPinning: new SSLPinningAdapter(), options: {} });
const adapterCalls = () => recorded('pinning').map(({ call }) => call);
const disableEverywhere = () => fakeRemoteValues({ DISABLE_PINNING_RULES: { global: { disabled: true } } });

afterEach(() => jest.restoreAllMocks());

test.each([
  [{ mode: 'brute' }, true],
  [{ mode: 'brute', disabled: false }, false],
  [{ mode: 'brute', affected: { platforms: ['ios'] } }, false],
  [{ mode: 'brute', affected: { platforms: [] } }, true],
  [{ mode: 'below', affected: { version: '4.12' } }, true],
  [{ mode: 'below', affected: { version: '4.11.9' } }, false],
  [{ mode: 'below', affected: { version: '4.13rc.x' } }, true],
  [{ mode: 'below', affected: { version: '4.2rc.x' } }, false],
  [{ mode: 'below' }, false],
  [{ mode: 'explicit', affected: { versions: ['4.12', '4.13.1'] } }, true],
  [{ mode: 'explicit', affected: { versions: ['4.12.1'] } }, false],
  [{ mode: 'other' }, false],
])('on Android with 4.12.0, the rule %j disables: %s', (rule, isDisabled) => {
  jest.replaceProperty(device, 'packageVersion', '4.12.0');
  expect(SSLDisableService.processRules({ rules: [{ disabled: true, ...rule }] })).toBe(isDisabled);
});

test('the factory makes one service and calls the pinning door once', () => {
  const service = SSLPinningFactory.create();
  // The different options must neither make a second service nor reach the platform, whose one
  // call still shows the first options.
  expect(SSLPinningFactory.create({ other: { includeSubdomains: true, publicKeyHashes: [] } })).toBe(service);
  expect(recorded('pinning')).toEqual([{ door: 'pinning', call: 'initialize', args: [{}] }]);
});

test('a rule that is there from the start keeps pinning off', async () => {
  // Set before the service is made, because isDisabled is read during construction.
  disableEverywhere();
  await newService().initialize();
  expect(adapterCalls()).toEqual([]);
});

test('a failed pin check is logged, and ends pinning only when the rules say so', async () => {
  const error = jest.spyOn(LoggerService, 'error');
  const stopListening = newService().errorListener();
  const failCheck = () => {
    pinningControl.raiseFailure({ serverHostname: 'api.example', message: 'bad pin' });
    // The failure handler starts its check of the rules without waiting for it. This pause lets
    // the check finish before the expectations run.
    return delay(0);
  };

  await failCheck();
  expect(error).toHaveBeenCalledWith(new Error('SSL Error for api.example: bad pin'));
  expect(adapterCalls()).toEqual([]);

  // The same failure now finds a rule, so the second check reaches disable.
  disableEverywhere();
  await failCheck();
  expect(adapterCalls()).toEqual(['disable']);
  stopListening();
});

test('a failing adapter and unreadable rules are logged, not thrown', async () => {
  const error = jest.spyOn(LoggerService, 'error');
  jest.spyOn(pinning, 'initialize').mockRejectedValue(new Error('no module'));
  const service = newService();
  await service.initialize();
  // A number where a list belongs makes the check throw. Pinning must then stay as it was, so
  // isDisabled remains false.
  fakeRemoteValues({ DISABLE_PINNING_RULES: { rules: 7 } });
  await service.checkPinningRules();

  expect(service).toMatchObject({ isInitialized: false, isDisabled: false });
  // One entry for the adapter's rejection and one for the unreadable rules.
  expect(error).toHaveBeenCalledTimes(2);
});
