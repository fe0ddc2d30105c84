/*
 * Runs the dashboard thunks on a real store, with fake timers and a mocked `getDashboard`, to pin
 * down which outcome stands when loads, failures and sign-outs overlap. `succeedsAfter` and
 * `failsAfter` set when a reply comes, and `finish` moves the clock past it. Each test has its own
 * store, but the counters in `DashboardThunks` belong to the module and run on from test to test,
 * so only their change during a load matters.
 */
import { LoggerService } from 'app/config/logging/LoggerService';
import { RemoteConfigSnapshot } from 'app/config/remote-config/RemoteConfigSnapshot';
import { DashboardService } from 'app/services/dashboard/DashboardService';
import { createAppStore } from 'app/store/createAppStore';
import { LibraryActionCreators } from 'app/store/library/LibraryActionCreators';
import { LibraryThunks } from 'app/store/library/LibraryThunks';
import { delay } from 'app/utils/delay';
import { DashboardActionCreators } from './DashboardActionCreators';
import { DashboardThunks } from './DashboardThunks';
import { dashboardSelector } from './dashboardSelectors';

const content = (id: number) => ({ id, title: `Conteúdo ${id}`, type: 'audio' as const });
const row = (id: number) => ({ id, type: 'CONTENT', data: { contents: [content(id)] } });
/**
 * Has no header, which is still a valid reply.
 */
const answer = (...widgets: unknown[]) => ({ data: { body: { widgets } } });
const succeedsAfter = (ms: number, id: number) => () => delay(ms).then(() => answer(row(id)));
const failsAfter = (ms: number) => () => delay(ms).then(() => Promise.reject(new Error('down')));
/**
 * Long enough for the two seconds that remote configuration may take and the longest reply here,
 * 1000 ms. The async variant lets promises settle between timers.
 */
const finish = () => jest.advanceTimersByTimeAsync(3000);

const home = {
  header: { widgets: [{ id: 1, type: 'SHORTCUT' }] },
  body: { widgets: [{ id: 2, type: 'APPOINTMENT' }] },
};

const getDashboard = jest.spyOn(DashboardService, 'getDashboard');

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(LoggerService, 'error').mockImplementation();
  // The reset also discards replies queued with `mockImplementationOnce` that an earlier test did
  // not use up.
  getDashboard.mockReset().mockResolvedValue(answer());
});
afterEach(() => jest.useRealTimers());

test('the home shows the contents of its rows, which the store keeps once, and leaves out a broken widget', async () => {
  const { store } = createAppStore();
  getDashboard.mockResolvedValue(
    answer(row(1), null, { id: 'group', type: 'GROUP', widgets: [row(2)] }, { id: 3, type: 'CONTENT' }),
  );

  store.dispatch(DashboardThunks.load());
  await finish();

  // The row keeps only ids, while the contents themselves go to the library; the selector puts
  // them together again.
  expect(store.getState().dashboard.layout?.body.widgets[0]?.data).toEqual({ contentIds: [1], contents: [] });
  const shown = dashboardSelector(store.getState());
  expect(shown).toMatchObject({ isLoading: false, isCachedVersion: false });
  // Arrays must match in length, so three widgets out of four prove that the null was left out.
  expect(shown.layout?.body.widgets).toMatchObject([row(1), { widgets: [row(2)] }, { data: { contents: [] } }]);

  // Content 8 is in no row of the home, so the selector must return the very same object although
  // the library has changed.
  store.dispatch(LibraryActionCreators.putContentOnStore(content(8)));
  expect(dashboardSelector(store.getState())).toBe(shown);
});

test('a heart that is pressed while the home loads stays pressed when the older answer comes', async () => {
  const { store } = createAppStore();
  store.dispatch(LibraryActionCreators.putContentOnStore(content(1)));
  getDashboard.mockImplementation(succeedsAfter(1000, 1));
  store.dispatch(DashboardThunks.load());
  // Must follow `load`, which begins to watch for pressed hearts before its first wait. The reply
  // after 1000 ms brings content 1 without a bookmark, and the watched heart is then put back over
  // it.
  store.dispatch(LibraryThunks.keepHeart(1, true));
  await finish();
  expect(store.getState().library.entities.content[1]?.bookmarked).toBe(true);
});

// Only a plain load of the published home may be answered from the cache; a draft asks the server
// even without `clearCache`.
test.each([
  [false, undefined, 'cached'],
  [true, undefined, 'on-no-connection'],
  [false, 'draft', 'on-no-connection'],
])('clearCache %s, draft %s: %s', async (clearCache, version, policy) => {
  const { store } = createAppStore();
  if (version) store.dispatch(DashboardActionCreators.setDraftVersion(version));
  store.dispatch(DashboardThunks.load(clearCache));
  await finish();
  expect(getDashboard).toHaveBeenCalledWith(expect.objectContaining({ version }), { policy, maxAge: 300 });
});

test('remote configuration is waited for two seconds at most', async () => {
  // A promise that never settles, so only the time limit can let the load go on.
  jest.spyOn(RemoteConfigSnapshot.getInstance(), 'getRemoteValue').mockReturnValueOnce(new Promise(() => {}));
  createAppStore().store.dispatch(DashboardThunks.load());

  await jest.advanceTimersByTimeAsync(1999);
  expect(getDashboard).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(getDashboard).toHaveBeenCalledWith({ order: [] }, { policy: 'cached', maxAge: 300 });
});

// The first load ends after 200 ms and the second after 100, so they finish in reverse order. A
// plain second load may have been answered from the cache, so the first one's answer still
// replaces it and 1 is shown. `load(true)` makes the loads before it outdated as soon as it
// begins, so its answer 2 stands.
test.each([
  ['a failure after the other succeeded is ignored', failsAfter(200), succeedsAfter(100, 2), false, 2],
  ['a late success replaces what the cache may have given', succeedsAfter(200, 1), succeedsAfter(100, 2), false, 1],
  ['a late success does not replace a fresh one', succeedsAfter(200, 1), succeedsAfter(100, 2), true, 2],
  ['two failures leave an error', failsAfter(200), failsAfter(100), false, undefined],
])('of two loads, %s', async (_case, first, second, isSecondFresh, shownId) => {
  const { store } = createAppStore();
  getDashboard.mockImplementationOnce(first).mockImplementationOnce(second);

  store.dispatch(DashboardThunks.load());
  store.dispatch(DashboardThunks.load(isSecondFresh));
  await finish();

  const { layout, error, isLoading } = store.getState().dashboard;
  expect([layout?.body.widgets[0]?.id, Boolean(error), isLoading]).toEqual([shownId, !shownId, false]);
});

test('widgets that a load leaves as they were stay the same objects', async () => {
  const { store } = createAppStore();
  const load = async () => {
    store.dispatch(DashboardThunks.refresh());
    await finish();
    return store.getState().dashboard.layout;
  };
  // Builds new objects for each reply, so identity can come only from reusing what the store
  // holds.
  getDashboard.mockImplementation(async () => answer(row(1), { id: 2, type: 'OMVI' }));
  const first = await load();
  expect(await load()).toBe(first);

  getDashboard.mockImplementation(async () => answer({ id: 2, type: 'OMVI', title: 'Novo' }, row(1)));
  const changed = await load();
  expect(changed?.body.widgets[0]?.title).toBe('Novo');
  // The row has moved from first to second place and is still the same object, so widgets are not
  // matched by position.
  expect(changed?.body.widgets[1]).toBe(first?.body.widgets[0]);
});

test.each([null, undefined, {}, { header: null, body: 'none' }])('a reply of %j is a failed load', async (data) => {
  const { store } = createAppStore();
  store.dispatch(DashboardActionCreators.success(home));
  getDashboard.mockResolvedValue({ data });
  // `refresh` does not declare the widgets outdated, so the home stays although an error is set.
  store.dispatch(DashboardThunks.refresh());
  await finish();
  expect(store.getState().dashboard).toMatchObject({ layout: home, isLoading: false, error: expect.any(Error) });
});

// The refresh would succeed after 300 ms, but the later `load(true)` has made it outdated, so its
// answer is dropped. The failure after 200 ms then empties the body and leaves the header.
test('when the load after a change fails, outdated widgets are hidden, and the next load asks the server', async () => {
  const { store } = createAppStore();
  store.dispatch(DashboardActionCreators.success(home));
  getDashboard.mockImplementationOnce(succeedsAfter(300, 1)).mockImplementationOnce(failsAfter(200));

  store.dispatch(DashboardThunks.refresh());
  store.dispatch(DashboardThunks.load(true));
  await finish();
  expect(store.getState().dashboard.layout).toEqual({ header: home.header, body: { widgets: [] } });

  // This call alone would allow the cache. The error left in the store by the failed load makes it
  // ask the server.
  store.dispatch(DashboardThunks.load());
  await finish();
  expect(getDashboard).toHaveBeenLastCalledWith(expect.anything(), { policy: 'on-no-connection', maxAge: 300 });
});

test.each([
  ['answer', succeedsAfter(100, 1)],
  ['failure', failsAfter(100)],
])('the %s to a load from before the sign-out is dropped', async (_case, late) => {
  const { store } = createAppStore();
  getDashboard.mockImplementationOnce(late);

  store.dispatch(DashboardThunks.load());
  // Comes while the load is still waiting, so the count of sign-outs differs from the one that the
  // load copied at its start.
  store.dispatch(DashboardThunks.logout());
  await finish();

  // The library is checked too, since a late answer would put its contents there before it sets
  // the layout.
  const { dashboard, library } = store.getState();
  expect([dashboard.layout, dashboard.error, library.entities.content]).toEqual([undefined, undefined, {}]);
});
