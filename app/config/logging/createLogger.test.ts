/*
 * Checks the logger that createLogger builds, and its adapters, by what arrives at the crash
 * reporters and the console. Most tests read the recorded calls of a platform door; the others put
 * spies on the door or on console.log. Remote settings change through fetchSucceeds, which fires
 * the event that the logger listens to. Two tests log personal data on purpose and then search
 * everything that was sent for traces of it.
 */
import { inspect } from 'node:util';
import { HttpRequestError as LegacyError } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { HttpRequestCancelError } from 'app/config/http-errors/sdk/HttpRequestCancelError';
import { HttpRequestConnectionError } from 'app/config/http-errors/sdk/HttpRequestConnectionError';
import { HttpRequestError } from 'app/config/http-errors/sdk/HttpRequestError';
import { RemoteConfigSnapshot } from 'app/config/remote-config/RemoteConfigSnapshot';
import { fakeRemoteValues } from 'app/config/remote-config/test-support/fakeRemoteValues';
import { buildConfig } from 'app/platform/buildConfig';
import { crashlytics } from 'app/platform/crashlytics';
import { crashReporter } from 'app/platform/crashReporter';
import { recorded } from 'app/platform/recorder';
import { ConsoleLoggerServiceAdapter } from './ConsoleLoggerServiceAdapter';
import { createLogger } from './createLogger';
import { LogLevels } from './LogLevels';
import { SentryLoggerServiceAdapter } from './SentryLoggerServiceAdapter';

/**
 * Gives one row of arguments for each call of that name. The extra brackets are needed because
 * flatMap would otherwise merge the arguments of all calls into one flat list.
 */
const calls = (door: string, name: string) => recorded(door).flatMap(({ call, args }) => (call === name ? [args] : []));

function fetchSucceeds(values: Record<string, unknown>) {
  // The values must be in place before the event, since the logger's listener reads them when it
  // fires.
  fakeRemoteValues(values);
  RemoteConfigSnapshot.getInstance().emit('onFetchSuccess');
}

afterEach(() => jest.restoreAllMocks());

// The two numbers count Crashlytics reports: first under the default settings, then those added
// once 4xx is switched off and 5xx on. So 404 goes from 1 to 0 and 503 from 0 to 1. Status 600 and
// an error without a status are reported both times, status 302 neither time.
test.each([
  ['status 404', new HttpRequestError('', 404), 1, 0],
  ['status 503', new HttpRequestError('', 503), 0, 1],
  ['status 302', new HttpRequestError('', 302), 0, 0],
  ['status 600', new HttpRequestError('', 600), 1, 1],
  ['no status', new HttpRequestError(''), 1, 1],
  ['a cancellation', new HttpRequestCancelError(), 0, 0],
  ['no connection', new HttpRequestConnectionError(), 0, 0],
  ['a legacy 500', new LegacyError('UnknownServerError', '/x', 'GET', 500), 1, 1],
])('reports of %s by default, and with both remote switches turned', (_case, error, byDefault, turned) => {
  const logger = createLogger();
  logger.error(error);
  expect(calls('crashlytics', 'recordError')).toHaveLength(byDefault);

  fetchSucceeds({ ERROR_REPORT_FILTER_SHOULD_LOG_STATUS_4XX: false, ERROR_REPORT_FILTER_SHOULD_LOG_STATUS_5XX: true });
  logger.error(error);
  // The recording runs on over both halves, so the expected number is a sum: 1 + 0 for status 404,
  // 0 + 1 for 503.
  expect(calls('crashlytics', 'recordError')).toHaveLength(byDefault + turned);
});

test('Sentry gets the user, tags and flags at once, and entries only of the kinds that remote turns on', () => {
  const logger = createLogger();
  // Taken off the logger and called on its own below, so the method has to work without its this.
  const { setFlags } = logger;
  logger.setUser({ userId: 'u1', email: 'ana@exemplo.com.br' });
  setFlags({ chat: true });
  // Sentry still has the level None here, which is why this error is absent from the calls
  // expected below.
  logger.setTags({ userErrorId: '7' }).error('before');
  // The null in front checks that an unusable item does not keep the one after it from being
  // applied. The level names Error alone, so the later warning stays out.
  fetchSucceeds({ CONFIG_LOG_LEVELS_LOGGER_ADAPTER: [null, { adapter: 'Sentry', level: LogLevels.Error }] });
  logger.error('after', { id: 1 });
  logger.warning('not turned on');

  expect(recorded('crashReporter').map(({ call, args }) => [call, ...args])).toEqual([
    ['init', { environment: 'development', dsn: '', tracesSampleRate: 0 }],
    ['user', { id: 'u1' }],
    ['context', 'Feature Flags', { chat: true }],
    ['tags', { userErrorId: '7' }],
    ['exception', { name: 'Error', message: 'after' }, { id: 1 }],
  ]);
});

test('Sentry gets a release only together with its dist, adds single flags and takes extra values', () => {
  jest.spyOn(buildConfig, 'release').mockReturnValue({ release: 'app@5' });
  // The second flag must join the first rather than replace it, and null, which is no record, must
  // add nothing.
  new SentryLoggerServiceAdapter().setFlags({ a: true }).setFlag('b', false).setData({ x: 1 }).setData(null);

  expect(calls('crashReporter', 'init')[0]?.[0]).not.toHaveProperty('release');
  expect(calls('crashReporter', 'context').at(-1)).toEqual(['Feature Flags', { a: true, b: false }]);
  // The adapter calls extra with a key and a value; the recording shows the two as one record.
  expect(calls('crashReporter', 'extra')).toEqual([[{ x: 1 }]]);
});

test('an unrestricted error passes levels and filters', () => {
  // A plain error would reach neither reporter here: 503 is filtered out by default, and Sentry
  // starts at None.
  createLogger().unrestricted().error(new HttpRequestError('down', 503));
  expect(calls('crashReporter', 'exception')).toHaveLength(1);
  expect(calls('crashlytics', 'recordError')).toHaveLength(1);
});

test('a failing adapter reaches neither the caller nor the next adapter', () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  // Crashlytics is added before the console adapter, so the console line shows that the logger
  // went on after the throw.
  jest.spyOn(crashlytics, 'log').mockImplementation(() => {
    throw new Error('broken');
  });
  const logger = createLogger();
  // Added by hand, because createLogger adds a console adapter in development only.
  logger.addAdapter(new ConsoleLoggerServiceAdapter());
  logger.info('still here');
  expect(log).toHaveBeenCalledWith('[info]', 'still here');
});

test('the console holds neither credentials nor personal data', () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  const user: Record<string, unknown> = { id: 7, displayName: 'Ana Lima', fiscalId: '111.444.777-35' };
  // The record now contains itself, so a copy that simply followed each field would never end.
  user.self = user;
  new ConsoleLoggerServiceAdapter()
    .debug('[Request]', { headers: { Authorization: 'Bearer abc123' }, user }, 'sent Bearer abc123')
    .error(new Error('No ana@exemplo.com.br at /search?q=ansiedade for +5511987654321'), { note: 'dormi mal' });

  const output = JSON.stringify(log.mock.calls);
  // Each alternative is a fragment of one value logged above, so a value that was hidden only in
  // part is found too.
  expect(output).not.toMatch(/abc123|Ana Lima|444|ana@|ansiedade|98765|dormi/);
  // The label, the id and the query's key have to remain, since only the values behind sensitive
  // names are hidden.
  expect(output).toMatch(/\[Request].*"id":7.*\/search\?q=/);
});

test('the crash reporters get the stack and the ids, but neither credentials nor personal data', () => {
  const doors = [
    jest.spyOn(crashReporter, 'exception'),
    jest.spyOn(crashReporter, 'message'),
    jest.spyOn(crashReporter, 'extra'),
    jest.spyOn(crashlytics, 'recordError'),
    jest.spyOn(crashlytics, 'log'),
  ];
  const error = new LegacyError('BadRequest', '/search?q=ansiedade', 'GET', 400, '{"data":{"mood":"dormi mal"}}');
  error.cause = new Error('No ana@exemplo.com.br');
  const sentry = new SentryLoggerServiceAdapter().setData('phone', '98765-4321');
  sentry.warning(error.cause).info('Opened', 'velmori://reset?oobCode=abc123');
  createLogger()
    .unrestricted()
    .error(error, { receiptId: 7, headers: { Authorization: 'abc123' }, displayName: 'Ana Lima' });

  const sent = doors.map((door) => door.mock.calls);
  // Unlimited depth matters, as the cause sits inside the error. JSON.stringify would not do here:
  // it leaves out an error's message and stack.
  expect(inspect(sent, { depth: null })).not.toMatch(/ansiedade|dormi|ana@|98765|abc123|Ana Lima/);
  // The stack may differ from the original in the query's value alone. The full stop after
  // ansiedade goes with it, because redact takes everything up to the next space or & as the
  // value.
  expect(crashReporter.exception).toHaveBeenCalledWith(
    expect.objectContaining({ stack: error.stack?.replace('ansiedade.', '[hidden]') }),
    expect.objectContaining({ receiptId: 7 }),
  );
});
