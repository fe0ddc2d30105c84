import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';
import { contentApi } from 'app/services/content/contentApi';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { createAppStore } from 'app/store/createAppStore';
import { delay } from 'app/utils/delay';
import { LibraryActionCreators } from './LibraryActionCreators';
import { LibraryThunks } from './LibraryThunks';

const sleep = { key: 'sleep', label: 'Sono' };
const mood = { key: 'mood', label: 'Ânimo' };
const homeNamed = (title: string) => ({ filters: [sleep, mood], sections: [{ title, contents: [] }] });

const getLibrary = jest.spyOn(contentApi, 'getLibrary');
const searchContent = jest.spyOn(contentApi, 'searchContent');
const logged = jest.spyOn(LoggerService, 'error').mockImplementation();

beforeEach(() => {
  jest.useFakeTimers();
  getLibrary.mockReset().mockResolvedValue(homeNamed('any'));
  logged.mockClear();
});
afterEach(() => jest.useRealTimers());

test('chosen filters load the home half a second later, and still apply after a restart', async () => {
  const { store } = createAppStore();
  store.dispatch(LibraryActionCreators.success(0, homeNamed('first')));

  await store.dispatch(LibraryThunks.changeFilters([sleep, { ...mood, selected: true }]));
  await jest.advanceTimersByTimeAsync(499);
  expect(getLibrary).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  await createAppStore().store.dispatch(LibraryThunks.loadLibrary());

  expect(getLibrary.mock.calls).toEqual([[['mood']], [['mood']]]);
});

test('unreadable stored filters do not block the home', async () => {
  await storage.set('LIBRARY_FILTERS', '{"mood":');
  await createAppStore().store.dispatch(LibraryThunks.loadLibrary());
  expect(getLibrary).toHaveBeenCalledWith([]);
});

test('of two loads that start in the same millisecond the second one is shown', async () => {
  const { store } = createAppStore();
  getLibrary
    .mockImplementationOnce(() => delay(100).then(() => homeNamed('older')))
    .mockResolvedValueOnce(homeNamed('newer'));

  store.dispatch(LibraryThunks.loadLibrary());
  store.dispatch(LibraryThunks.loadLibrary());
  await jest.advanceTimersByTimeAsync(100);

  expect(store.getState().library.home.data?.sections[0]?.title).toBe('newer');
});

test('a failed load is logged once and kept for the screen, without a banner', async () => {
  const { store } = createAppStore();
  const error = new Error('down');
  getLibrary.mockRejectedValue(error);

  await store.dispatch(LibraryThunks.loadLibrary());

  expect(store.getState().library.home).toMatchObject({ isLoading: false, error });
  expect(store.getState().appShell.errorFeedback).toEqual({});
  expect(logged).toHaveBeenCalledTimes(1);
});

test.each([
  ['answer', async () => ({ total: 1, entries: [{ id: 1 }] })],
  ['failure', () => Promise.reject(new Error('down'))],
])('the late %s of an earlier search is dropped', async (_case, late) => {
  const { store } = createAppStore();
  searchContent
    .mockImplementationOnce(() => delay(100).then(late))
    .mockResolvedValueOnce({ total: 1, entries: [{ id: 2 }] });

  store.dispatch(LibraryThunks.searchContent('so', 20, true));
  store.dispatch(LibraryThunks.searchContent('sono'));
  await jest.advanceTimersByTimeAsync(100);

  expect(store.getState().library.search).toMatchObject({
    data: [{ id: 2 }],
    isLoading: false,
    isFetchMore: false,
    error: undefined,
  });
});

test('an answer for the former filters does not undo a chip pressed meanwhile', async () => {
  const { store } = createAppStore();
  store.dispatch(LibraryActionCreators.success(0, homeNamed('first')));
  getLibrary.mockImplementationOnce(() => delay(100).then(() => homeNamed('unfiltered')));

  store.dispatch(LibraryThunks.loadLibrary());
  await store.dispatch(LibraryThunks.changeFilters([sleep, { ...mood, selected: true }]));
  await jest.advanceTimersByTimeAsync(500);

  expect(getLibrary).toHaveBeenLastCalledWith(['mood']);
});

test("a former user's late section and results stay out of the store", async () => {
  const { store } = createAppStore();
  const found = { id: 7, title: 'Chuva', type: 'audio' as const, bookmarked: true };
  const user = jest.spyOn(VelmoriApiAdapter, 'currentUserId', 'get').mockReturnValue('ana');
  jest.spyOn(contentApi, 'getContent').mockResolvedValueOnce({ total: 1, data: [found] });
  searchContent.mockResolvedValueOnce({ total: 1, entries: [found] });

  const loads = [
    store.dispatch(LibraryThunks.loadSection('key', {})),
    store.dispatch(LibraryThunks.searchContent('a')),
  ];
  user.mockRestore();
  await Promise.all(loads);

  expect(store.getState().library).toMatchObject({ entities: { content: {} }, search: { data: [] } });
  expect(store.getState().library.sections.key?.items).toBeUndefined();
});

test('a bookmark that is removed while the list loads does not come back with the older answer', async () => {
  const { store } = createAppStore();
  const kept = { id: 7, title: 'Chuva', type: 'audio' as const, bookmarked: true };
  jest.spyOn(contentApi, 'listBookmarks').mockResolvedValue({ total: 1, contents: [kept] });
  await store.dispatch(LibraryThunks.loadBookmarks());

  const reload = store.dispatch(LibraryThunks.loadBookmarks());
  store.dispatch(LibraryThunks.keepHeart(7, false));
  await reload;
  const { bookmarks, entities } = store.getState().library;
  expect([bookmarks.data, bookmarks.total, entities.content[7]?.bookmarked]).toEqual([[], 0, false]);
});
