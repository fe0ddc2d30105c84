/*
 * Runs the relationship thunks on a real store with faked HTTP replies, and checks the state that
 * they leave behind. The session is restored once, before the tests; each test then sets up its
 * own replies, the profile token among them, before it creates a store and dispatches. The cases
 * cover loads, refused and accepted removals, and a save that overlaps a load.
 */
import { LoggerService } from 'app/config/logging/LoggerService';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { createAppStore } from 'app/store/createAppStore';
import { delay } from 'app/utils/delay';
import { fakeHttp } from 'testing/fakeHttp';
import { RelationshipThunks } from './RelationshipThunks';

const bookmark = { id: 1, userId: 'ana', targetUserId: 7, nature: 'BOOKMARK' };
/**
 * The server's record has no `active`. The reducer does not add it either, so it has to be set
 * where the service reads the reply.
 */
const loaded = { data: { BOOKMARK: [{ ...bookmark, active: true }] } };

beforeAll(() => VelmoriApiAdapter.restoreSession());

test('a reply without data does not delete the bookmarks that were loaded before', async () => {
  fakeHttp.on('POST', '/profile/profile', { json: { token: 'profile-token' } });
  fakeHttp.once('GET', '/customer/v1/relationship', { json: { data: bookmark } });
  fakeHttp.on('GET', '/customer/v1/relationship', { json: { data: null } });
  const { store } = createAppStore();
  // One after the other, so that the null reply meets a store that already holds the bookmark.
  for (const _time of [1, 2]) await store.dispatch(RelationshipThunks.getAll());
  expect(store.getState().customerRelationships).toMatchObject({ ...loaded, isLoading: false });
});

test.each([
  ['a list with a broken record', { json: { data: [{ id: 2 }, bookmark] } }, loaded],
  ['a single record', { json: { data: bookmark } }, loaded],
  ['a reply that is no record', { text: 'null' }, { error: 'Algo deu errado. Tente de novo em instantes.' }],
  ['a refusal', { status: 422, json: { messageI18n: 'Não foi possível' } }, { error: 'Não foi possível' }],
])('getAll with %s', async (_case, answer, expected) => {
  jest.spyOn(LoggerService, 'error').mockImplementation();
  fakeHttp.on('POST', '/profile/profile', { json: { token: 'profile-token' } });
  fakeHttp.on('GET', '/customer/v1/relationship', answer);
  const { store } = createAppStore();

  await store.dispatch(RelationshipThunks.getAll());
  const { data, error, isLoading } = store.getState().customerRelationships;
  // `toEqual` ignores keys that are undefined. A row that expects only `data` thus also demands
  // that no error is set, and a row with only `error` that there are no lists.
  expect({ data, error, isLoading }).toEqual({ ...expected, isLoading: false });
});

// Both replies carry the same text. A 404 must not end in `onFailure`, which would switch the
// record on again and raise the banner with that text; a 409 must do just that.
test.each([
  ['the server no longer has is removed here too', 404, [], undefined],
  ['the server refuses to remove stays, and the reason is shown', 409, [1], 'Tente amanhã'],
])('a bookmark that %s', async (_case, status, ids, message) => {
  jest.spyOn(LoggerService, 'error').mockImplementation();
  fakeHttp.on('POST', '/profile/profile', { json: { token: 'profile-token' } });
  fakeHttp.on('GET', '/customer/v1/relationship', { json: { data: bookmark } });
  fakeHttp.on('DELETE', '/relationship/bookmark/1', { status, json: { messageI18n: 'Tente amanhã' } });
  const { store } = createAppStore();
  await store.dispatch(RelationshipThunks.getAll());
  await store.dispatch(RelationshipThunks.remove(1, 'BOOKMARK'));
  const { customerRelationships, appShell } = store.getState();
  expect(customerRelationships.data?.BOOKMARK?.filter(({ active }) => active).map(({ id }) => id)).toEqual(ids);
  expect(appShell.errorFeedback.message).toBe(message);
});

// Were the list asked for at once, it would come back empty and replace the lists in the store,
// temporary bookmark included. The later `override` would then find no record to change, and the
// bookmark would be missing.
test('a bookmark that is being saved while the list loads is in the list afterwards', async () => {
  let kept: object[] = [];
  fakeHttp.on('POST', '/profile/profile', { json: { token: 'profile-token' } });
  // A function, so that the reply holds what `kept` is at the time of the request.
  fakeHttp.on('GET', '/customer/v1/relationship', () => ({ json: { data: kept } }));
  const answerCreate = fakeHttp.hold('POST', '/relationship/bookmark');
  const { store } = createAppStore();
  const requests = [
    store.dispatch(RelationshipThunks.create(7, {}, 'BOOKMARK')),
    store.dispatch(RelationshipThunks.getAll()),
  ];
  // Leaves time for a list request that does not wait its turn to be answered while `kept` is
  // still empty.
  await delay(20);
  kept = [bookmark];
  answerCreate({ json: { data: bookmark } });
  await Promise.all(requests);
  const { data, isLoading } = store.getState().customerRelationships;
  expect([data?.BOOKMARK?.map(({ id }) => id), isLoading]).toEqual([[1], false]);
});
