/*
 * Runs the real store against the storage to check what is written, what comes back after a
 * restart and what happens to records that are old, broken or unreadable. A restart is a second
 * store created in the same test, which finds what the first one wrote. Time is faked, so nothing
 * is restored or written until a test moves the clock. The last group renders PersistenceGate
 * around a text and watches when that text appears.
 */
import { act, render, screen } from '@testing-library/react-native';
import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';
import { AppStateActionCreator } from 'app/store/app-state/AppStateActionCreator';
import { ConditionalDisplayActionCreators } from 'app/store/conditional-display/ConditionalDisplayActionCreators';
import { createAppStore } from 'app/store/createAppStore';
import { DashboardActionCreators } from 'app/store/dashboard/DashboardActionCreators';
import { LibraryActionCreators } from 'app/store/library/LibraryActionCreators';
import { SearchContentActionCreators } from 'app/store/library/SearchContentActionCreators';
import { defaultFilters } from 'app/store/matchmaking/defaultFilters';
import { MatchmakingActionCreator } from 'app/store/matchmaking/MatchmakingActionCreator';
import { PlayerActionCreators } from 'app/store/player/PlayerActionCreators';
import { PostOnboardingActionCreator } from 'app/store/post-onboarding/PostOnboardingActionCreator';
import { WelcomeActionCreator } from 'app/store/welcome/WelcomeActionCreator';
import { Text } from 'react-native';
import { fakePhone } from 'testing/fakePhone';
import { PersistenceGate } from './PersistenceGate';
import { unreadRecords } from './unreadRecords';

const layout = { header: { widgets: [] }, body: { widgets: [{ id: 1, type: 'MOOD_TRACKER' }] } };
const content = { id: 7, title: 'Respire', type: 'audio' } as const;

/**
 * Builds a record as redux-persist stores it: each field is JSON text inside an outer JSON record.
 * Without a version there is no _persist field, and readStoredSlice then counts the record as
 * older than every migration.
 */
function encode(fields: object, version?: number) {
  const all = version === undefined ? fields : { ...fields, _persist: { version, rehydrated: true } };
  return JSON.stringify(Object.fromEntries(Object.entries(all).map(([name, value]) => [name, JSON.stringify(value)])));
}

/**
 * Lets pending promises and the timers of redux-persist run. 100 ms stay well below the gate's
 * limit of 1000 ms.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(100));

/**
 * The store is handed over only after its slices had time to be restored; an action sent earlier
 * could be mixed up with the restoring.
 */
async function start() {
  const running = createAppStore();
  await settle();
  return running;
}

beforeEach(() => {
  jest.useFakeTimers();
  // Forgets earlier calls as well, because some tests count the errors or expect none.
  jest.spyOn(LoggerService, 'error').mockImplementation().mockClear();
});
afterEach(() => jest.useRealTimers());

// Starting is enough to have the records written. Only the found keys are sorted, so a new name
// must be put in its sorted place. Renaming a key would leave the records already stored under the
// old one unread.
test('thirteen slices are stored, each under its own key', async () => {
  await start();
  const keys =
    'accountRecovery appreview appstate conditionalDisplay customer_relationship dashboard library matchmaking onboarding postonboarding recurrence sessioninsights welcome';
  expect((await storage.keys()).sort()).toEqual(keys.split(' ').map((key) => `persist:${key}`));
});

// Each slice gets a change that should last together with one that should not: the filters come
// back with SLEEP, for example, while skip returns from 3 to 0.
test('a restart brings back what is meant to last, and nothing of the last run', async () => {
  const { store } = await start();
  const actions = [
    AppStateActionCreator.setAppReady(),
    AppStateActionCreator.setCurrentVersion('5.0.0'),
    WelcomeActionCreator.welcomeReady(),
    WelcomeActionCreator.setWelcomeHistory({ completedSteps: ['name'] }),
    DashboardActionCreators.success(layout),
    DashboardActionCreators.setDraftVersion('draft'),
    MatchmakingActionCreator.updateFilters({ reasons: ['SLEEP'] }),
    MatchmakingActionCreator.setSkip(3),
    LibraryActionCreators.success(1, {
      filters: [{ key: 'sleep', label: 'Sono' }],
      sections: [{ title: 'Hoje', contents: [content] }],
    }),
    LibraryActionCreators.start(2),
    SearchContentActionCreators.addRecentSearch('sono'),
    SearchContentActionCreators.success([content], 1),
  ];
  for (const action of actions) store.dispatch(action);
  await settle();

  // This second store has seen none of the actions, so what differs from its initial state comes
  // from the storage.
  const state = (await start()).store.getState();

  expect(state).toMatchObject({
    appState: { appReady: false, currentVersion: '5.0.0' },
    welcome: { isWelcomeReady: false, onboarding: { completedSteps: ['name'] } },
    dashboard: { layout, isCachedVersion: true },
    matchmaking: { skip: 0, filters: { reasons: ['SLEEP'] } },
    library: {
      entities: { content: { 7: content } },
      home: { isLoading: false },
      search: { recents: ['sono'], data: [] },
    },
  });
  // toMatchObject passes over fields that it is not given, so this one needs its own check.
  expect(state.dashboard.usingDraftVersion).toBeUndefined();
  // A record that failed to decode or to fit would have been logged.
  expect(LoggerService.error).not.toHaveBeenCalled();
});

test('a removed field does not come back', async () => {
  const { store } = await start();
  store.dispatch(ConditionalDisplayActionCreators.setDisplayed('tip'));
  store.dispatch(ConditionalDisplayActionCreators.setDisplayed('hint'));
  // Both fields must be stored before one is removed; otherwise the test would not show that a
  // stored field disappears.
  await settle();
  store.dispatch(ConditionalDisplayActionCreators.removeKey('tip'));
  await settle();

  const { conditionalDisplay } = (await start()).store.getState();
  expect([conditionalDisplay.tip, conditionalDisplay.hint]).toEqual([undefined, true]);
});

// readStoredSlice runs the migrations above the stored version and up to the current one, 5.
// Version 4 still passes through a step and loses its layout; for version 6 no step is both above
// 6 and at most 5, so the layout stays.
test.each([
  ['without a version', undefined, undefined],
  ['of version 2', 2, undefined],
  ['of version 4', 4, undefined],
  ['of this version', 5, layout],
  ['of a later version', 6, layout],
])('a home layout %s', async (_case, version, expected) => {
  await storage.set('persist:dashboard', encode({ layout }, version));
  expect((await start()).store.getState().dashboard.layout).toEqual(expected);
  // The old layout has to go by migration: a record refused for its shape would be logged.
  expect(LoggerService.error).not.toHaveBeenCalled();
});

// The answer isCompleted is kept, while the stored skip of 9 goes back to 0 and the absent filters
// take their defaults.
test.each([undefined, 1])('matchmaking of version %s keeps only its answers', async (version) => {
  await storage.set('persist:matchmaking', encode({ isCompleted: true, skip: 9 }, version));
  const { matchmaking } = (await start()).store.getState();
  expect(matchmaking).toMatchObject({ isCompleted: true, skip: 0, editing: false, filters: defaultFilters });
});

// The counter that is null must come through as it is and not cause the whole record to be
// dropped.
test('the rating that an older version asked for lately is not asked for again', async () => {
  const record = { displayed: true, totalRequestsReview: 2, counters: { moodtracker: 4, content: 2, session: null } };
  await storage.set('persist:appreview', encode(record, 1));
  expect((await start()).store.getState().appReview).toMatchObject(record);
});

// The first text and the list already fail while being decoded; the second decodes well and is
// refused afterwards. All three must end in the same way: initial state and a single log entry.
test.each([
  ['is no JSON', '{"search": insomnia'],
  ['is JSON of another shape', encode({ search: 'insomnia' }, 1)],
  ['is a list', '["insomnia"]'],
])('a record that %s is dropped and logged without its text; the others stay', async (_case, text) => {
  await storage.set('persist:library', text);
  // A good record beside the broken one shows that each slice is read on its own.
  await storage.set('persist:postonboarding', encode({ isGoalCompleted: true }, 1));

  const state = (await start()).store.getState();

  expect(state.library.search.recents).toEqual([]);
  expect(state.postOnboarding.isGoalCompleted).toBe(true);
  const logged = jest.mocked(LoggerService.error).mock.calls;
  expect(logged).toHaveLength(1);
  // JSON.stringify turns an Error into an empty record, so the message is added as text; otherwise
  // a quoted record could slip through this check.
  expect(`${logged[0]?.[0]} ${JSON.stringify(logged)}`).not.toContain('insomnia');
});

describe('a record that the storage fails to read', () => {
  const text = encode({ isGoalCompleted: true }, 1);
  // Rejects the first reads of this one record, as many as given, and then reads normally. The
  // real get is kept before the spy takes its place, or the mock would call itself.
  const failing = (times: number) => {
    const get = storage.get;
    let failures = 0;
    return jest.spyOn(storage, 'get').mockImplementation((key) => {
      if (key !== 'persist:postonboarding' || failures === times) return get(key);
      failures += 1;
      return Promise.reject(new Error('disk'));
    });
  };
  // Must be stored before the test creates its store, which starts reading at once.
  beforeEach(() => storage.set('persist:postonboarding', text));
  afterEach(() => jest.restoreAllMocks());

  // One failure is used up by the first attempt, so the second attempt of unreadRecords.read gets
  // the record and nothing is logged as lost.
  test('is read once more', async () => {
    failing(1);
    expect((await start()).store.getState().postOnboarding.isGoalCompleted).toBe(true);
  });

  // Two failures use up both attempts. The key is then remembered as unread, and the slice runs on
  // its initial state without being written.
  test('twice is not written over, and is deleted when its owner signs out', async () => {
    failing(2);
    const { store } = await start();
    store.dispatch(PostOnboardingActionCreator.resetFlow());
    store.dispatch(PostOnboardingActionCreator.setCompleteFlow(false));
    await settle();
    // Both failures are spent by now, so this reads the storage itself.
    expect(await storage.get('persist:postonboarding')).toBe(text);

    // Deletes the record and forgets the key, which is why the next change is written again.
    await unreadRecords.drop();
    expect(await storage.get('persist:postonboarding')).toBeNull();
    store.dispatch(PostOnboardingActionCreator.setCompleteFlow(true));
    await settle();
    expect(await storage.get('persist:postonboarding')).not.toBeNull();
  });
});

describe('the gate', () => {
  // Returns without waiting, so a test can look at the gate while it is still closed.
  function open() {
    const running = createAppStore();
    render(
      <PersistenceGate persistor={running.persistor}>
        <Text>app</Text>
      </PersistenceGate>,
    );
    return running;
  }

  // Only 100 ms pass, so it is the finished restoring that opens the gate and not its time limit.
  test('opens as soon as everything is back', async () => {
    open();
    expect(screen.queryByText('app')).toBeNull();
    await settle();
    expect(screen.getByText('app')).toBeTruthy();
  });

  test('opens after a second on a slow storage, whose record is still taken in', async () => {
    const record = encode({ isGoalCompleted: true }, 1);
    // Each read answers after 9000 ms; setTimeout hands its third argument to resolve. The other
    // slices get null and keep their initial state.
    const slow = jest
      .spyOn(storage, 'get')
      .mockImplementation(
        (key) => new Promise((resolve) => setTimeout(resolve, 9000, key === 'persist:postonboarding' ? record : null)),
      );
    const { store } = open();

    // 999 ms leave the gate closed, and one more reaches its limit of 1000.
    await act(() => jest.advanceTimersByTimeAsync(999));
    expect(screen.queryByText('app')).toBeNull();
    await act(() => jest.advanceTimersByTimeAsync(1));
    expect(screen.getByText('app')).toBeTruthy();

    // The clock now stands at 10,000 ms, past the answer at 9000. The record is still accepted
    // because persistSlice sets no time limit for reading.
    await act(() => jest.advanceTimersByTimeAsync(9000));
    expect(store.getState().postOnboarding.isGoalCompleted).toBe(true);
    slow.mockRestore();
  });

  test.each(['the player stops', 'the app is left'])('progress is written only when %s', async (moment) => {
    const { store } = open();
    await settle();
    // The content is stored first, so that the progress is the only change left waiting.
    store.dispatch(LibraryActionCreators.putContentOnStore(content));
    await settle();

    store.dispatch(LibraryActionCreators.progress(content.id, 42));
    await settle();
    // Time alone must not write the progress, even though the store has already taken it in.
    expect(await storage.get('persist:library')).not.toContain('maxPercentage');

    // Stopping is an action that passes through the reducers. Leaving the app reaches the storage
    // through the gate, which flushes the persistor on any activity but foreground, so the gate
    // has to be rendered here.
    if (moment === 'the player stops') store.dispatch(PlayerActionCreators.stop());
    else act(() => fakePhone.setActivity('inactive'));
    await settle();
    // Read through a new store, since the running one would show 42 even if nothing had been
    // written.
    expect((await start()).store.getState().library.entities.content[7]?.completion?.maxPercentage).toBe(42);
  });
});
