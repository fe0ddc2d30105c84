/*
 * Follows the remote configuration from the request to its readers: how fetched texts are read,
 * when defaults step in, how a fetch is retried or given up, and what hooks show meanwhile. Each
 * test begins a run of its own with startRun or runWith, which put a new snapshot where readers
 * look for the shared one. Making a snapshot starts its fetch, so the answers of fakeHttp are set
 * up beforehand.
 */
import { act, renderHook } from '@testing-library/react-native';
import { LoggerService } from 'app/config/logging/LoggerService';
import { remoteConfigClient } from 'app/platform/remoteConfigClient';
import { fakeHttp } from 'testing/fakeHttp';
import { fakePhone } from 'testing/fakePhone';
import { ConfigAsOpened } from './ConfigAsOpened';
import { getRemoteConfigValue } from './getRemoteConfigValue';
import { getRemoteConfigValueAsync } from './getRemoteConfigValueAsync';
import { RemoteConfigSnapshot } from './RemoteConfigSnapshot';
import { remoteConfigDefaultValues } from './remoteConfigDefaultValues';
import { useAbTest } from './useAbTest';
import { useIsRemoteConfigFetching } from './useIsRemoteConfigFetching';
import { useRemoteConfig } from './useRemoteConfig';
import { useRemoteConfigFetchReady } from './useRemoteConfigFetchReady';
import { useRemoteConfigValue } from './useRemoteConfigValue';
import { useRemoteConfigValues } from './useRemoteConfigValues';

// Takes the real module even where the test set-up mocks it, since these tests follow the request
// down to fakeHttp.
jest.unmock('./fetchRemoteValues');

const PATH = '/remote-config';
let logError: jest.SpyInstance;

function startRun() {
  const snapshot = new RemoteConfigSnapshot();
  // Readers and hooks ask getInstance, so they all see this snapshot until the spy is restored
  // after the test.
  jest.spyOn(RemoteConfigSnapshot, 'getInstance').mockReturnValue(snapshot);
  return snapshot;
}

async function runWith(json: Record<string, string>) {
  fakeHttp.on('GET', PATH, { json });
  // Waiting for one key waits for the whole fetch, so a test can then read any key synchronously.
  await startRun().getRemoteValue('ABTEST_ID');
}

// Importing the logger has begun a fetch, which must have ended before the first test.
beforeAll(() => getRemoteConfigValueAsync('ABTEST_ID'));

beforeEach(() => {
  // The spy only watches; the entries are still logged.
  logError = jest.spyOn(LoggerService, 'error');
});

afterEach(() => {
  jest.restoreAllMocks();
  // Restoring mocks does not bring back real timers, so a test with fake ones would otherwise
  // affect the next.
  jest.useRealTimers();
});

// Values arrive as text, and the key decides how they are read: 10 becomes a number for
// FEEDBACK_TIMEOUT, while 1207 stays text for ABTEST_ID.
test.each([
  ['TRACE_PERFORMANCE', 'true', true],
  ['FEEDBACK_TIMEOUT', '10', 10],
  ['ABTEST_ID', 'blue', 'blue'],
  ['ABTEST_ID', '1207', '1207'],
  ['ABTEST_ID', '', ''],
  ['NOTIFICATION_PERMISSION_RETRY_DAYS', '', ''],
  ['CONFIG_MODAL_CARE_SCREENING', '{"visible":true}', { visible: true }],
  ['ONLY_ON_THE_SERVICE', '[1]', [1]],
])('%s fetched as %j', async (key, text, value) => {
  await runWith({ [key]: text });
  expect(getRemoteConfigValue(key)).toEqual(value);
  expect(logError).not.toHaveBeenCalled();
});

// These texts are either broken JSON or of another kind than the key's default.
test.each([
  ['a mistyped list', 'SPEED_RATE_OPTIONS', '[{"value":1,]'],
  ['nothing', 'SUPPORT_PAGE_CONFIG', 'null'],
  ['an empty text for a list', 'DASHBOARD_ORDER', ''],
  ['a record for a list', 'PROFESSIONAL_MAIN_TYPES', '{"key":"coach"}'],
  ['a list for a text', 'RESCHEDULE_TEXT', '[]'],
  ['a text for a number', 'MARGIN_RESCHEDULE_BEFORE_START', '4 horas'],
] as const)('%s is logged and keeps the default, while the other values arrive', async (_case, key, text) => {
  // The second key travels in the same answer, to show that one bad value costs only itself.
  await runWith({ [key]: text, FEEDBACK_TIMEOUT: '10' });
  expect(getRemoteConfigValue(key)).toEqual(remoteConfigDefaultValues[key]);
  expect(getRemoteConfigValue('FEEDBACK_TIMEOUT')).toBe(10);
  // The log has to name the key, or nobody could tell which setting to correct.
  expect(String(logError.mock.calls)).toContain(key);
});

test('an unreadable part of a value is dropped or gets its default, and the other parts are used', async () => {
  await runWith({
    SURVEYS_V2: '{"nr1-form":null,"new":null,"triage-form":{"type":"typeform","url":"https://forms.test"}}',
    PROFESSIONAL_MAIN_TYPES: '[null,{"key":"nurse","name":null},{"key":"coach","name":"Mentoria"}]',
    COORDINATED_CARE_WHATSAPP_SUPPORT: '{"supportPhone":"+5511987650001","defaultMessage":null}',
  });
  // A null part falls back to its default, as nr1-form does; new has none and disappears. In the
  // list, the null item and the one without a name are dropped, and the complete one stays.
  expect(getRemoteConfigValue('SURVEYS_V2')).toEqual({
    'nr1-form': remoteConfigDefaultValues.SURVEYS_V2['nr1-form'],
    'triage-form': { type: 'typeform', url: 'https://forms.test' },
  });
  expect(getRemoteConfigValue('PROFESSIONAL_MAIN_TYPES')).toEqual([{ key: 'coach', name: 'Mentoria' }]);
  expect(getRemoteConfigValue('COORDINATED_CARE_WHATSAPP_SUPPORT')).toEqual({
    supportPhone: '+5511987650001',
    defaultMessage: '',
  });
});

test('the fourth try can still succeed, and only asynchronous reads wait for it', async () => {
  // These three failures are used up first, one for each try, before the lasting answer below
  // serves the fourth.
  for (const status of [500, 0, 503]) fakeHttp.once('GET', PATH, { status });
  fakeHttp.on('GET', PATH, { json: { FEEDBACK_TIMEOUT: '10' } });
  startRun();

  // Read while the first try is still under way, so the default is all there is.
  expect(getRemoteConfigValue('FEEDBACK_TIMEOUT')).toBe(5000);
  const values = await getRemoteConfigValueAsync('FEEDBACK_TIMEOUT', 'ERROR_REPORT_FILTER_SHOULD_LOG_STATUS_4XX');
  // Several keys come back as one record with camel-cased names, in which a part that begins with
  // a digit keeps its underscore.
  expect([values.feedbackTimeout, values.errorReportFilterShouldLogStatus_4xx]).toEqual([10, true]);
});

test('after four failed tries the defaults hold', async () => {
  // No answer has been set up for the path, so every try fails.
  const snapshot = startRun();
  const onFailed = jest.fn();
  snapshot.on('onFetchFailed', onFailed);

  expect(await getRemoteConfigValueAsync('FEEDBACK_TIMEOUT')).toBe(5000);
  expect(fakeHttp.requests()).toHaveLength(4);
  expect(snapshot.fetchStatus).toBe('failed');
  expect(onFailed).toHaveBeenCalledWith(snapshot.fetchError);
  // The failed fetch is logged once as a whole, not once for each try.
  expect(logError).toHaveBeenCalledTimes(1);
});

test('a silent service is given up after ten seconds, and its late answer changes nothing', async () => {
  jest.useFakeTimers();
  const answer = fakeHttp.hold('GET', PATH);
  const snapshot = startRun();

  // One millisecond before the limit the fetch must still be loading; the next one ends it. The
  // answer is released only after that, and may change neither status nor value.
  await jest.advanceTimersByTimeAsync(9999);
  expect(snapshot.fetchStatus).toBe('loading');
  await jest.advanceTimersByTimeAsync(1);
  answer({ json: { FEEDBACK_TIMEOUT: '10' } });
  await jest.advanceTimersByTimeAsync(0);
  expect([snapshot.fetchStatus, snapshot.getValue('FEEDBACK_TIMEOUT')]).toEqual(['failed', 5000]);
});

test('offline the fetch ends at once; values come with the connection, but an open screen keeps its own', async () => {
  jest.useFakeTimers();
  fakePhone.setNetwork({ reachable: false, type: 'none' });
  // This client never settles, so the fetch can end only because the phone is offline.
  const client = jest.spyOn(remoteConfigClient, 'fetchAndActivate').mockReturnValue(new Promise(() => {}));
  const snapshot = startRun();

  await jest.advanceTimersByTimeAsync(0);
  expect(snapshot.fetchStatus).toBe('failed');

  // From here on the real client is back, and an answer is ready for when the connection returns.
  client.mockRestore();
  fakeHttp.on('GET', PATH, { json: { FEEDBACK_TIMEOUT: '10' } });
  const { result } = renderHook(() => useRemoteConfig('FEEDBACK_TIMEOUT'));
  const openScreen = () => renderHook(() => useRemoteConfig('FEEDBACK_TIMEOUT'), { wrapper: ConfigAsOpened }).result;
  // Opened after the failed fetch, so this screen fixes the default of 5000 as its value.
  const screen = openScreen();
  await act(async () => {
    // Nothing here asks for a new fetch: the returning connection alone has to start it.
    fakePhone.setNetwork({ reachable: true });
    await jest.advanceTimersByTimeAsync(0);
  });
  // The reader outside ConfigAsOpened moves to 10, the open screen stays at 5000, and a screen
  // opened now begins with 10.
  expect([result.current, screen.current, openScreen().current]).toEqual([10, 5000, 10]);
});

test('the hooks say that they are loading until the fetch ends, and then give the fetched values', async () => {
  const answer = fakeHttp.hold('GET', PATH);
  startRun();
  // Passed to two of the hooks as a conversion, so the default 5000 shows as 5 and the fetched
  // 2000 as 2.
  const inSeconds = (milliseconds: number) => milliseconds / 1000;
  const { result } = renderHook(() => ({
    status: [useIsRemoteConfigFetching(), useRemoteConfigFetchReady()],
    current: useRemoteConfig('FEEDBACK_TIMEOUT', inSeconds),
    awaited: useRemoteConfigValue('FEEDBACK_TIMEOUT', inSeconds),
    several: useRemoteConfigValues('FEEDBACK_TIMEOUT', 'ABTEST_ID'),
    falsy: useAbTest('ENABLE_LGBT_SEARCH_FILTER'),
  }));
  // The hooks differ while loading: useRemoteConfig already gives the converted default,
  // useRemoteConfigValue and useRemoteConfigValues give no value yet, and useAbTest gives the
  // default along with its loading flag.
  expect(result.current).toEqual({
    status: [true, false],
    current: 5,
    awaited: { loading: true },
    several: { loading: true },
    falsy: { isDefault: true, loading: true, value: true },
  });

  await act(async () => answer({ json: { FEEDBACK_TIMEOUT: '2000', ENABLE_LGBT_SEARCH_FILTER: 'false' } }));
  // For useAbTest a fetched false still counts as isDefault, even though the default was true.
  expect(result.current).toEqual({
    status: [false, true],
    current: 2,
    awaited: { loading: false, value: 2 },
    several: { loading: false, feedbackTimeout: 2000, abtestId: '' },
    falsy: { isDefault: true, loading: false, value: false },
  });
});

test('long after the fetch, a reading is still loading on its first render, with the fetched value', async () => {
  await runWith({ ABTEST_ID: 'blue' });
  // Collects the result of each render, because the hook's current result would show only the
  // last.
  const renders: unknown[] = [];
  renderHook(() => renders.push(useAbTest('ABTEST_ID')));
  // The value is right from the start and only the two flags change, so code that acts on
  // isDefault has to wait until loading is false.
  expect(renders).toEqual([
    { isDefault: true, loading: true, value: 'blue' },
    { isDefault: false, loading: false, value: 'blue' },
  ]);
});
