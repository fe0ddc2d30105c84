import { EventsAnalytics } from 'app/analytics/EventsAnalytics';
import { Environment } from 'app/config/environment/Environment';
import { HttpRequestCancelError } from 'app/config/http-errors/sdk/HttpRequestCancelError';
import { HttpRequestConnectionError } from 'app/config/http-errors/sdk/HttpRequestConnectionError';
import { LoggerService } from 'app/config/logging/LoggerService';
import { type IdentityUser, identity } from 'app/platform/identity';
import { recorded } from 'app/platform/recorder';
import { storage } from 'app/platform/storage';
import type { CachePolicy, HttpRequestOptions } from 'app/services/sdk/HttpRequest';
import { VelmoriSDK } from 'app/services/sdk/VelmoriSDK';
import { profileToken } from 'app/services/session/profileToken';
import { sessionLoss } from 'app/services/session/sessionLoss';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { delay } from 'app/utils/delay';
import isEqual from 'fast-deep-equal';
import { fakeHttp } from 'testing/fakeHttp';
import { fakeIdentity } from 'testing/fakeIdentity';
import { fakePhone } from 'testing/fakePhone';
import { configureVelmoriSdk } from './configureVelmoriSdk';

jest.mock('app/config/remote-config/getRemoteConfigValueAsync', () => ({
  getRemoteConfigValueAsync: async () => 42,
}));

const MAIN = `${Environment.APP_URL_API}/things`;
const SERVICES = `${Environment.SERVICES_API}/things`;
const ELSEWHERE = 'http://service.test.example/things';

const get = (url: string, options?: HttpRequestOptions) => VelmoriSDK.getHttpService().get(url, options);
const sent = () => fakeHttp.requests('GET', '/things');
const signIn = (userId: string) => {
  fakeIdentity.signIn({ uid: userId });
  return VelmoriApiAdapter.startSessionManually({ userId, email: '', displayName: null });
};

beforeAll(async () => {
  configureVelmoriSdk();
  await VelmoriApiAdapter.restoreSession();
});

beforeEach(async () => {
  await VelmoriApiAdapter.logOut();
  jest.spyOn(LoggerService, 'error').mockImplementation();
  jest.spyOn(LoggerService, 'debug').mockImplementation();
  fakeHttp.on('POST', '/profile/profile', { json: { token: 'profile-token' } });
  fakeHttp.on('GET', '/things', () => ({ json: { answer: sent().length } }));
});

afterEach(() => jest.restoreAllMocks());

describe('requests', () => {
  test.each<[string, string, HttpRequestOptions, string]>([
    ['"firebase"', ELSEWHERE, { authMethod: 'firebase' }, 'Bearer id-token'],
    ['"profile"', MAIN, { authMethod: 'profile', headers: { Authorization: 'own' } }, 'Bearer profile-token'],
    ['no method, to our host', SERVICES, {}, 'Bearer id-token'],
    ['no method, to another host', ELSEWHERE, {}, 'null'],
    ["no method but the caller's own", SERVICES, { headers: { Authorization: 'own' } }, 'own'],
  ])('credential for %s', async (_case, url, options, authorization) => {
    fakeIdentity.signIn();
    await get(url, options);
    expect(sent()[0]?.headers.Authorization).toBe(authorization);
  });

  test('both clients share one load of the profile token', async () => {
    await Promise.all([get(MAIN, { authMethod: 'profile' }), VelmoriApiAdapter.get({ path: MAIN })]);
    expect(fakeHttp.requests('POST', '/profile/profile')).toHaveLength(1);
    expect(sent().map(({ headers }) => headers.Authorization)).toEqual([
      'Bearer profile-token',
      'Bearer profile-token',
    ]);
  });

  test('a request whose profile token does not come is not sent, and the next one tries again', async () => {
    fakeHttp.once('POST', '/profile/profile', { status: 204 });
    await expect(get(MAIN, { authMethod: 'profile' })).rejects.toThrow('No token found');
    expect(sent()).toEqual([]);
    await get(MAIN, { authMethod: 'profile' });
    expect(await profileToken.get(jest.fn())).toBe('profile-token');
  });

  test('the main API gets only the headers it knows', async () => {
    const headers = { 'X-Mine': '1', 'Accept-Language': 'en' };
    await get(MAIN, { headers });
    await get(SERVICES, { headers });

    const [main, services] = sent();
    expect(main?.headers).toMatchObject({
      'Accept-Language': 'en',
      'X-Abtest-Id': '42',
      Authorization: 'null',
    });
    expect(Object.keys(main?.headers ?? {})).not.toContain('timezone');
    expect(services?.headers).toEqual({ ...main?.headers, 'X-Mine': '1', timezone: 'America/Sao_Paulo' });
  });

  test('the query is encoded, and stays out of the metric', async () => {
    await get(SERVICES, { params: { search: 'a&b', order: ['x'], version: undefined, skip: 0 } });
    expect(sent()[0]?.url).toBe(`${SERVICES}?search=a%26b&order=%5B%22x%22%5D&skip=0`);
    expect(recorded('performanceMonitor')).toMatchObject([{ args: [{ url: SERVICES, status: 200 }] }]);
  });
});

describe('failures', () => {
  const REFUSAL = { message: 'EmailNotAvailable', messageI18n: 'Este e-mail já tem uma conta.', data: 'personal' };
  test.each([
    ['a refusal', { status: 409, json: REFUSAL }, /409 EmailNotAvailable$/, REFUSAL.messageI18n],
    ["a server's own failure", { status: 503, json: REFUSAL }, /503 EmailNotAvailable$/, REFUSAL.messageI18n],
    ['a body that is no JSON', { status: 200, text: '<html>' }, /not JSON/, undefined],
  ])('%s is logged, and has its status and the text for the user', async (_case, answer, message, userText) => {
    fakeHttp.on('GET', '/things', answer);
    await expect(get(SERVICES)).rejects.toMatchObject({
      status: answer.status,
      message: expect.stringMatching(message),
      userText,
    });
    expect(LoggerService.error).toHaveBeenCalledTimes(1);
  });

  test('neither a lost connection nor a cancellation is logged as an error', async () => {
    fakeHttp.once('GET', '/things', { status: 0 });
    await expect(get(SERVICES)).rejects.toBeInstanceOf(HttpRequestConnectionError);

    const request = new AbortController();
    fakeHttp.hold('GET', '/things');
    const answer = get(SERVICES, { signal: request.signal });
    await delay(0);
    request.abort();
    await expect(answer).rejects.toBeInstanceOf(HttpRequestCancelError);
    expect(LoggerService.error).not.toHaveBeenCalled();
  });

  test('an ID token that cannot be refreshed offline is a connection error', async () => {
    jest.spyOn(identity, 'current').mockRejectedValue({ code: 'auth/network-request-failed' });
    await expect(get(SERVICES, { authMethod: 'firebase' })).rejects.toBeInstanceOf(HttpRequestConnectionError);
  });
});

describe('a session whose account was disabled', () => {
  const onLoss = jest.fn();
  const disabled = Object.assign(new Error('disabled'), { code: 'auth/user-disabled' });
  const signInWith = async (idToken: IdentityUser['idToken']) => {
    await signIn('ana');
    jest.spyOn(identity, 'current').mockResolvedValue({ ...fakeIdentity.signIn(), idToken });
  };
  beforeEach(() => {
    onLoss.mockClear();
    sessionLoss.answerWith(onLoss);
  });

  test.each<[string, number, IdentityUser['idToken'], number]>([
    [
      'is reported at the first refusal',
      401,
      (isNew) => (isNew ? Promise.reject(disabled) : Promise.resolve('old')),
      1,
    ],
    ['is reported when no token comes', 200, () => Promise.reject(disabled), 1],
    ['is not reported for an ordinary refusal', 403, async () => 'id-token', 0],
  ])('%s', async (_case, status, idToken, losses) => {
    await signInWith(idToken);
    fakeHttp.on('GET', '/things', { status, json: {} });
    await get(SERVICES, { authMethod: 'firebase' }).catch(() => {});
    await delay(0);
    expect(onLoss).toHaveBeenCalledTimes(losses);
  });
});

describe('the cache', () => {
  const cached: CachePolicy = { policy: 'cached', maxAge: 60 };
  const whenOffline: CachePolicy = { policy: 'on-no-connection' };
  const later = (seconds: number) => () => jest.spyOn(Date, 'now').mockReturnValue(Date.now() + seconds * 1000);
  const damageEntries = async () => {
    for (const key of await storage.keys()) await storage.set(key, '{');
  };

  test.each<[string, CachePolicy | undefined, () => unknown, number]>([
    ['no policy', undefined, () => {}, 2],
    ['a young entry', cached, later(30), 1],
    ['an old entry', cached, later(61), 2],
    ["another user's entry", cached, () => signIn('bruno'), 2],
    ['a cleared cache', cached, () => VelmoriSDK.clearCache(), 2],
    ['a damaged entry', cached, damageEntries, 2],
    ['online', whenOffline, () => {}, 2],
    ['offline', whenOffline, () => fakePhone.setNetwork({ reachable: false }), 1],
  ])('answers in place of the server, or not: %s', async (_case, cachePolicy, meanwhile, answer) => {
    await get(SERVICES, { cachePolicy });
    await meanwhile();
    expect(await get(SERVICES, { cachePolicy })).toEqual({ data: { answer } });
  });

  test('counts the age of an answer from its request, not from its arrival', async () => {
    fakeHttp.once('GET', '/things', () => {
      later(61)();
      return { json: { answer: 1 } };
    });
    await get(SERVICES, { cachePolicy: cached });
    expect(await get(SERVICES, { cachePolicy: cached })).toEqual({ data: { answer: 2 } });
  });

  test.each([cached, whenOffline])('answers "$policy" offline, when the ID token has expired', async (cachePolicy) => {
    await get(SERVICES, { cachePolicy });
    fakePhone.setNetwork({ reachable: false });
    jest.spyOn(identity, 'current').mockRejectedValue({ code: 'auth/network-request-failed' });

    expect(await get(SERVICES, { cachePolicy })).toEqual({ data: { answer: 1 } });
    await expect(get(MAIN, { cachePolicy })).rejects.toBeInstanceOf(HttpRequestConnectionError);
  });

  test('neither stores nor returns an answer that lacks the expected shape', async () => {
    const getAllBut = (answer: number) =>
      get(SERVICES, { cachePolicy: cached, fits: (data) => !isEqual(data, { answer }) });
    await expect(getAllBut(1)).rejects.toThrow('another form');
    expect(await get(SERVICES, { cachePolicy: cached })).toEqual({ data: { answer: 2 } });
    expect(await getAllBut(2)).toEqual({ data: { answer: 3 } });
  });

  test('does not keep an answer that comes after the sign-out', async () => {
    await signIn('ana');
    const answer = fakeHttp.hold('GET', '/things');
    const request = get(SERVICES, { cachePolicy: cached });
    await delay(0);
    await VelmoriApiAdapter.logOut();
    await storage.removeMany(await storage.keys());
    answer({ json: {} });
    await request;
    expect(await storage.keys()).toEqual([]);
  });

  test('is cleared without failing when the storage fails', async () => {
    jest.spyOn(storage, 'keys').mockRejectedValue(new Error('disk'));
    await VelmoriSDK.clearCache();
    expect(LoggerService.error).toHaveBeenCalledTimes(1);
  });
});

test.each([
  ['no result', '/search/professionals', { search: 'luto' }, [], { searchTerm: 'luto' }],
  [
    'one result',
    '/professionals',
    { skip: 0, complaints: '[3,7]' },
    [{ id: 5 }],
    { complaintsIds: '3,7', professionalId: 5 },
  ],
  ['two results', '/professionals', {}, [{ id: 5 }, { id: 6 }], undefined],
  ['a later page', '/professionals', { skip: 10 }, [], undefined],
  ['one professional', '/professionals/5', {}, [], undefined],
])('tracking of a search: %s', async (_case, path, params, professionals, event) => {
  const trackEvent = jest.spyOn(EventsAnalytics, 'trackEvent').mockImplementation();
  fakeHttp.on('GET', path, { json: { total: professionals.length, professionals } });
  await get(Environment.APP_URL_API + path, { params });
  expect(trackEvent.mock.calls).toEqual(event ? [['SEARCH_NO_RESULTS', event]] : []);
});
