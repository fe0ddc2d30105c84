import { act, renderHook } from '@testing-library/react-native';
import { LoggerService } from 'app/config/logging/LoggerService';
import { configureVelmoriSdk } from 'app/shell/configureVelmoriSdk';
import { fakeHttp } from 'testing/fakeHttp';
import { fakeIdentity } from 'testing/fakeIdentity';
import { settle } from 'testing/settle';
import { preferencesSync } from './preferencesSync';
import { useNotificationSettings } from './useNotificationSettings';

const ON = { push: true, email: true };
const NO_MAIL = { push: true, email: false };

const preferences = (general = ON, category = ON, subCategory = ON) => ({
  general,
  categories: [
    {
      id: 'sessions',
      name: 'Sessões',
      channels: ON,
      subCategories: [{ id: 'changes', name: 'Mudanças', channels: subCategory }],
    },
    { id: 'news', name: 'Novidades', channels: category },
  ],
});

const sent = () => fakeHttp.requests('POST', '/preferences').map(({ json }) => json);

async function open(forceFromApi = true) {
  const view = renderHook(() => useNotificationSettings({ forceFromApi }));
  await settle(0);
  return view;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(LoggerService, 'error').mockImplementation();
  configureVelmoriSdk();
  fakeIdentity.signIn();
  preferencesSync.forget();
  fakeHttp.on('GET', '/preferences', { json: preferences() });
  fakeHttp.on('POST', '/preferences', { json: {} });
});
afterEach(() => jest.useRealTimers());

test.each([
  [200, preferences(NO_MAIL, NO_MAIL, NO_MAIL), false],
  [500, preferences(), true],
])('quick changes show at once and go out as one request, answered with %d', async (status, kept, hasFailed) => {
  fakeHttp.on('POST', '/preferences', { status, json: {} });
  const { result } = await open();

  act(() => result.current.updateGeneral(NO_MAIL));
  await settle(200);
  act(() => {
    result.current.updateCategory('news', NO_MAIL);
    result.current.updateSubCategory('sessions', 'changes', NO_MAIL);
  });
  await settle(299);
  expect(result.current).toMatchObject(preferences(NO_MAIL, NO_MAIL, NO_MAIL));
  expect(sent()).toEqual([]);

  await settle(1);
  expect(sent()).toEqual([preferences(NO_MAIL, NO_MAIL, NO_MAIL)]);
  expect(result.current).toMatchObject(kept);
  expect(Boolean(result.current.errorUpdating)).toBe(hasFailed);
});

test.each([
  ['only the first fails', 500, 200, preferences(NO_MAIL, NO_MAIL)],
  ['only the second fails', 200, 500, preferences(NO_MAIL)],
  ['both fail', 500, 500, preferences()],
])('a change made during a request: %s', async (_case, first, second, kept) => {
  const answerFirst = fakeHttp.hold('POST', '/preferences');
  fakeHttp.on('POST', '/preferences', { status: second, json: {} });
  const { result } = await open();

  act(() => result.current.updateGeneral(NO_MAIL));
  await settle(300);
  act(() => result.current.updateCategory('news', NO_MAIL));
  await settle(300);
  answerFirst({ status: first, json: {} });
  await settle(0);
  expect(result.current).toMatchObject(kept);
});

test('a change is sent after its screen has closed, and no older answer replaces it', async () => {
  (await open()).unmount();
  const answerLoad = fakeHttp.hold('GET', '/preferences');
  const slow = await open();
  act(() => slow.result.current.updateGeneral(NO_MAIL));
  slow.unmount();
  answerLoad({ json: preferences() });

  const { result } = await open();
  await settle(300);
  expect(result.current.general).toEqual(NO_MAIL);
  expect(sent()).toEqual([preferences(NO_MAIL)]);
});

test('nothing is sent before a load has succeeded, and a failed load ends the loading', async () => {
  const answerLoad = fakeHttp.hold('GET', '/preferences');
  const { result } = await open();
  expect(result.current.loading).toBe(true);
  answerLoad({ status: 500 });
  await settle(0);

  act(() => result.current.updateGeneral(ON));
  await settle(300);
  expect(result.current).toMatchObject({ isKnown: false, loading: false, errorLoading: expect.anything() });
  expect(sent()).toEqual([]);
});

test('a sign-out drops the preferences, and a request that fails afterwards does not bring them back', async () => {
  const answerSend = fakeHttp.hold('POST', '/preferences');
  const { result } = await open();
  act(() => result.current.updateGeneral(NO_MAIL));
  await settle(300);

  act(() => preferencesSync.forget());
  answerSend({ status: 500 });
  await settle(0);
  expect((await open(false)).result.current).toMatchObject({ isKnown: false, categories: [] });
});
