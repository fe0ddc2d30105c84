import { LoggerService } from 'app/config/logging/LoggerService';
import { fakeRemoteValues } from 'app/config/remote-config/test-support/fakeRemoteValues';
import { device } from 'app/platform/device';
import { switchOs } from 'app/platform/os';
import { AppVersionRequirementState } from './AppVersionRequirementState';

const android = {
  discontinued: { version: '4.9.0', platformVersion: 26 },
  deprecated: { version: '4.10.0', platformVersion: 28 },
};
const ios = { ...android, deprecated: { version: '4.11.0', platformVersion: '16.4' } };

afterEach(() => jest.restoreAllMocks());

test.each([
  ['4.9.0', 'android', 26, 'discontinued', 26, true],
  ['4.9.0', 'android', 25, 'discontinued', 26, false],
  ['4.9.1', 'android', 27, 'deprecated', 28, false],
  ['4.10.0', 'android', 28, 'deprecated', 28, true],
  ['4.10.1', 'android', 21, 'supported', 28, true],
  ['4.10.1', 'ios', '16.10.1.5', 'deprecated', '16.4', true],
] as const)(
  '%s on %s %s is %s',
  async (version, name, osVersion, state, minimalOsSupportedVersion, osSupportUpdate) => {
    jest.replaceProperty(device, 'packageVersion', version);
    switchOs(name, osVersion);
    fakeRemoteValues({ MINIMAL_VERSION_REQUIREMENT: { android, ios } });

    expect(await AppVersionRequirementState.check()).toEqual({
      state,
      currentVersion: version,
      minimalOsSupportedVersion,
      osSupportUpdate,
    });
  },
);

test.each([
  ['is null', null],
  ['lacks this platform', { ios }],
  ['has a two-part version', { android: { ...android, discontinued: { version: '99.0', platformVersion: 1 } } }],
])('a requirement that %s is logged and blocks nobody', async (_case, requirement) => {
  const error = jest.spyOn(LoggerService, 'error');
  fakeRemoteValues({ MINIMAL_VERSION_REQUIREMENT: requirement });

  expect(await AppVersionRequirementState.check()).toMatchObject({ state: 'supported', osSupportUpdate: true });
  expect(error).toHaveBeenCalledTimes(1);
});
