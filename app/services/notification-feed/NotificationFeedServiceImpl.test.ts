/*
 * Runs the notification feed service over faked HTTP with a signed-in fake user. It covers the
 * requests that go out, the way damaged entries are dropped or trimmed, and the difference between
 * an empty feed and a failed read. The SDK is configured once, while the identity and the silenced
 * logger are set up anew for each test.
 */
import { HttpRequestCancelError } from 'app/config/http-errors/sdk/HttpRequestCancelError';
import { LoggerService } from 'app/config/logging/LoggerService';
import { configureVelmoriSdk } from 'app/shell/configureVelmoriSdk';
import { fakeHttp } from 'testing/fakeHttp';
import { fakeIdentity } from 'testing/fakeIdentity';
import { NotificationFeedServiceImpl } from './NotificationFeedServiceImpl';

const FEED = '/notifications/v2/feed';
const service = NotificationFeedServiceImpl.instance();
/**
 * Lacks `interacted`, which the reader fills in as false; that is why the expectations add it.
 */
const message = { id: 1, description: 'Sua sessão é amanhã', createdAt: '2030-01-01T10:00:00Z', seen: true };

// Comes in time although `service` already exists, because the service reads the SDK's options at
// each request.
beforeAll(configureVelmoriSdk);

beforeEach(() => {
  fakeIdentity.signIn();
  jest.spyOn(LoggerService, 'error').mockImplementation();
  jest.spyOn(LoggerService, 'debug').mockImplementation();
});

afterEach(() => jest.restoreAllMocks());

// The first page sends a limit and no skip, further pages a skip and no limit. Marks carry their
// ids in the body and have no query.
test.each([
  ['GET', '?limit=8&target=USER&includeLegacy=true', undefined, () => service.getNotifications()],
  ['GET', '?skip=16&target=USER&includeLegacy=true', undefined, () => service.getMoreNotifications(16)],
  ['GET', '/unseen?target=USER&includeLegacy=true', undefined, () => service.getUnseenCount()],
  ['POST', '/hidden', { ids: [1] }, () => service.markAsHidden([1])],
  ['POST', '/interacted', { ids: [2] }, () => service.markAsInteracted([2])],
  ['POST', '/seen', { ids: [1, 2] }, () => service.markAsSeen([1, 2])],
])('%s %s goes out as the user', async (method, rest, json, call) => {
  fakeHttp.on(method, FEED + rest, { json: { data: [], total: 0 } });
  await call();
  expect(fakeHttp.requests(method, FEED + rest)).toMatchObject([
    { json, headers: { Authorization: 'Bearer id-token' } },
  ]);
});

test.each([
  ['no record', null],
  ['no id', { ...message, id: undefined }],
  ['an unreadable date', { ...message, id: 2, createdAt: 'ontem' }],
  ['nothing to say', { ...message, id: 2, description: { pt: 'Olá' } }],
])('%s costs one item, and is logged without its content', async (_case, broken) => {
  // The broken entry comes first, so a reader that stopped at it would lose the good one too.
  fakeHttp.on('GET', FEED, { json: { data: [broken, message] } });
  expect((await service.getNotifications()).data).toEqual([{ ...message, interacted: false }]);
  expect(LoggerService.error).toHaveBeenCalledWith(expect.any(Error), { scope: 'readList', dropped: 1 });
});

test('a notification with a field of the wrong type is shown without that field', async () => {
  // The number is no valid name and is left out, while `professionalAvatar` is read as `image`.
  const parameters = { professionalName: 7, professionalAvatar: 'https://pictures.test/1' };
  fakeHttp.on('GET', FEED, { json: { data: [{ ...message, title: {}, openType: 'modal', parameters }] } });
  // toEqual ignores keys whose value is undefined, so the title and openType that did not fit
  // count as absent.
  expect((await service.getNotifications()).data).toEqual([
    { ...message, interacted: false, parameters: { image: 'https://pictures.test/1' } },
  ]);
});

test('a list that is null is an empty feed', async () => {
  fakeHttp.on('GET', FEED, { json: { data: null, total: null } });
  expect(await service.getNotifications()).toMatchObject({ data: [], total: 0 });
});

test('a reply of another shape is a failure, not an empty feed', async () => {
  // The pattern matches the address of the feed and the one of the unseen count, so both reads get
  // this reply.
  fakeHttp.on('GET', /feed/, { json: { message: 'maintenance' } });
  await expect(service.getNotifications()).rejects.toThrow('no list "data"');
  await expect(service.getUnseenCount()).rejects.toThrow('no count of unseen notifications');
});

test('a cancelled read gives no page', async () => {
  const request = new AbortController();
  fakeHttp.on('GET', FEED, () => {
    // The abort comes while the reply is being made, so a whole page is at hand and must still be
    // refused.
    request.abort();
    return { json: { data: [message] } };
  });
  await expect(service.getNotifications(request.signal)).rejects.toBeInstanceOf(HttpRequestCancelError);
});
