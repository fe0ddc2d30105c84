import { LoggerService } from 'app/config/logging/LoggerService';
import { configBridge } from 'app/platform/configBridge';
import { createEnvironment, type EnvironmentSources } from './createEnvironment';
import { getConfig } from './getConfig';
import { resolveBuildEntries } from './resolveBuildEntries';

const create = (sources: Partial<EnvironmentSources>) =>
  createEnvironment({ build: {}, bridge: {}, isIos: false, appVersion: '5.0.0', ...sources });

afterEach(() => jest.restoreAllMocks());

test('an empty build still has its computed entries and is no known environment', () => {
  const environment = create({});
  expect(environment).toMatchObject({
    CLIENT_NAME: 'velmori-app',
    SENTRY_DSN: '',
    SENTRY_TRACES_SAMPLE_RATE: 0,
    CONTEXT_FLOW_VERSION: 0,
    CODE_PUSH_SHOW_MODAL: false,
    VERSION: '5.0.0',
  });
  expect([environment.isDev(), environment.isStaging(), environment.isProduction()]).toEqual([false, false, false]);
});

test('the bridge wins over the build, computed entries over both, and only the build says what is production', () => {
  const environment = create({
    build: { ENV: 'Production' },
    bridge: { ENV: 'Staging', CLIENT_NAME: 'other', STRIPE_KEY_EUR: 'pk_eur' },
  });
  expect(environment).toMatchObject({ ENV: 'Staging', CLIENT_NAME: 'velmori-app' });
  expect(environment.isProduction()).toBe(true);
  expect(environment.get('STRIPE_KEYS', 'PT')).toBe('pk_eur');
  expect(environment.get('UNKNOWN', 'PT')).toBeUndefined();
});

const NOTES = '{"version":"5.0.0-7","release_notes":"a\nb"}';

test.each([
  ['staging', 'Staging', NOTES, ['5.0.0-7', 'a\nb', 'deployed']],
  ['staging with broken notes', 'Staging', '{', ['5.0.0', undefined, 'deployed']],
  ['production', 'Production', NOTES, ['5.0.0', undefined, 'ios']],
])('release notes and deployment key in %s', (_case, ENV, INTERNAL_RELEASE_NOTES, expected) => {
  const build = { ENV, INTERNAL_RELEASE_NOTES, CODE_PUSH_IOS_KEY: 'ios' };
  const { VERSION, RELEASE_NOTES, CODE_PUSH_KEY } = create({ build, isIos: true, deploymentKey: 'deployed' });
  expect([VERSION, RELEASE_NOTES, CODE_PUSH_KEY]).toEqual(expected);
});

test.each([
  ['a local build', {}, false, 'http://local/main'],
  ['a release made for development', { ENV: 'Development' }, true, 'http://local/main'],
  ['production', { ENV: 'Production' }, true, undefined],
  ['a file that names no environment', { SERVICES_API: 'https://api' }, false, undefined],
  ['a release without a file', {}, true, undefined],
])('local values in %s', (_case, given, isRelease, address) => {
  const error = jest.spyOn(LoggerService, 'error');
  expect(resolveBuildEntries(given, 'http://local', isRelease).APP_URL_API).toBe(address);
  expect(String(error.mock.calls).includes('APP_URL_API')).toBe(address === undefined);
});

test.each(['', 'not json', 'null'])('a bridge that answers %j is logged and counts as empty', (answer) => {
  const error = jest.spyOn(LoggerService, 'error');
  jest.spyOn(configBridge, 'getConfig').mockReturnValue(answer);
  expect(getConfig()).toEqual({});
  expect(error).toHaveBeenCalledTimes(1);
});
