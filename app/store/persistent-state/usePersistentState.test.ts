import { act, renderHook, waitFor } from '@testing-library/react-native';
import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';
import { unreadRecords } from 'app/store/persistence/unreadRecords';
import { getPersistentState } from './getPersistentState';
import { persistDataOnStorage } from './persistDataOnStorage';
import { persistencyCache } from './persistencyCache';
import { recoveryAllPersistedData } from './recoveryAllPersistedData';
import { usePersistentState } from './usePersistentState';

const STORAGE_KEY = 'SelectorPersistency::tries';
const config = { key: 'tries' };

async function hold<Value>(initialValue: Value) {
  const holder = renderHook(() => usePersistentState(config, initialValue));
  await waitFor(() => expect(holder.result.current[2]).toBe(true));
  return holder;
}

function restart() {
  persistencyCache.values.clear();
  return recoveryAllPersistedData();
}

beforeEach(restart);
afterEach(() => jest.restoreAllMocks());

test('holders of one key share its value, also after one of them has left', async () => {
  const [first, second, third] = [await hold(0), await hold(0), await hold(0)];
  first.unmount();

  await act(async () => {
    second.result.current[1]((count) => count + 1);
    second.result.current[1]((count) => count + 1);
  });

  expect(third.result.current[0]).toBe(2);
  expect(await getPersistentState(config)).toBe('{"timeToLive":"forever","data":2}');
});

test('an updater may change the record it is given, and dates survive a restart', async () => {
  const initialValue = { shown: [] as Date[] };
  const shownAt = new Date('2030-01-01T10:00:00Z');
  const { result, unmount } = await hold(initialValue);

  await act(async () =>
    result.current[1]((value) => {
      value.shown.push(shownAt);
      return value;
    }),
  );
  unmount();
  await restart();

  expect(initialValue.shown).toEqual([]);
  expect((await hold(initialValue)).result.current[0]).toEqual({ shown: [shownAt] });
});

test('with another key the hook shows that key’s value', async () => {
  await persistDataOnStorage('of a', { key: 'a' });
  const { result, rerender } = renderHook((key: string) => usePersistentState({ key }, 'none'), { initialProps: 'a' });
  expect(result.current[0]).toBe('of a');
  await act(async () => rerender('b'));
  expect(result.current[0]).toBe('none');
});

test.each([
  [60, 'kept'],
  [-1, undefined],
])('a value with %i seconds left is %s after a restart', async (timeToLive, expected) => {
  await persistDataOnStorage('kept', { ...config, timeToLive });
  expect((await restart()).get(STORAGE_KEY)).toBe(expected);
  expect(Boolean(await storage.get(STORAGE_KEY))).toBe(Boolean(expected));
});

test('values that the storage fails to read are not written over in this run', async () => {
  jest.spyOn(LoggerService, 'error').mockImplementation();
  await persistDataOnStorage('old', config);
  jest.spyOn(storage, 'getMany').mockRejectedValueOnce(new Error('disk'));
  expect((await restart()).get(STORAGE_KEY)).toBe('old');

  jest.spyOn(storage, 'getMany').mockRejectedValueOnce(new Error('disk')).mockRejectedValueOnce(new Error('disk'));
  await restart();
  await persistDataOnStorage('new', config);
  expect([persistencyCache.values.get(STORAGE_KEY), await getPersistentState(config)]).toEqual([
    'new',
    '{"timeToLive":"forever","data":"old"}',
  ]);
  await unreadRecords.drop();
});

test('a stored value that cannot be read is dropped, and the others come back', async () => {
  const logged = jest.spyOn(LoggerService, 'error').mockImplementation();
  await storage.set('SelectorPersistency::broken', '{');
  await persistDataOnStorage('fine', config);

  expect([...(await restart())]).toEqual([[STORAGE_KEY, 'fine']]);
  expect(logged).toHaveBeenCalledTimes(1);
});

test.each(['forever', 1])(
  'a value set during the read wins over an older one that lives until %s',
  async (timeToLive) => {
    await storage.set(STORAGE_KEY, JSON.stringify({ timeToLive, data: 'old' }));
    const getMany = storage.getMany;
    jest.spyOn(storage, 'getMany').mockImplementationOnce(async (keys) => {
      const texts = await getMany(keys);
      await persistDataOnStorage('new', config);
      return texts;
    });

    expect((await restart()).get(STORAGE_KEY)).toBe('new');
    expect(await storage.get(STORAGE_KEY)).toContain('new');
  },
);
