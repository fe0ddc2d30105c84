import { RemoteConfigSnapshot } from 'app/config/remote-config/RemoteConfigSnapshot';
import type { LibraryContent } from 'app/services/content/LibraryContent';
import { guidedJourneyApi } from 'app/services/journeys/guidedJourneyApi';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { createAppStore } from 'app/store/createAppStore';
import { getIsCanAnswerCoordinatedCareThunk } from './getIsCanAnswerCoordinatedCareThunk';
import {
  formatContentProgress,
  formatDimensionCompletion,
  formatJourneyDimensionsProgress,
  isContentIsFinished,
} from './journeyProgress';
import { MyJourneyCreator } from './MyJourneyCreator';
import { myJourneysRootReducer as reduce } from './myJourneysRootReducer';

const content = (id: number, maxPercentage = 0): LibraryContent => ({
  id,
  title: `Conteúdo ${id}`,
  type: 'audio',
  completion: { maxPercentage },
});
const journeyOf = (id: number, ...contents: LibraryContent[]): LibraryContent => ({
  ...content(id, 100),
  modelName: 'journey',
  contents,
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['no contents', [], {}, { totalContents: 0, completed: true, type: 'audio' }],
  ['exactly the threshold', [content(1, 90), content(2, 90.5)], {}, { totalFinished: 1, completed: false }],
  [
    'the further of two counts',
    [content(1, 40), content(2, 95)],
    { 1: { maxPercentage: 95 }, 2: { maxPercentage: 40 } },
    { totalFinished: 2 },
  ],
  [
    'journeys count by their parts',
    [journeyOf(1, content(2), { ...content(3, 99), type: 'video' as const }), journeyOf(4)],
    {},
    { totalContents: 2, totalFinished: 1, type: 'video', title: 'Conteúdo 4' },
  ],
])('progress: %s', (_case, contents, completionById, expected) => {
  expect(formatContentProgress(contents, completionById)).toMatchObject(expected);
});

test('the remote threshold holds for dimensions, not for a single content', () => {
  jest.spyOn(RemoteConfigSnapshot.getInstance(), 'getValue').mockReturnValueOnce(80);
  expect(formatDimensionCompletion({ id: 1, name: 'demand', contents: [content(1, 85)] }).completed).toBe(true);
  expect(isContentIsFinished(content(1, 85))).toBe(false);
});

describe('a loaded journey', () => {
  const dimensions = [
    { id: 20, name: 'demand', contents: [journeyOf(1, content(2))] },
    { id: 10, name: 'role', isBlocked: true, contents: [content(3)] },
  ];
  const load = () =>
    reduce(undefined, MyJourneyCreator.success({ journey: formatJourneyDimensionsProgress({ id: 1, dimensions }) }));
  const played = (contentId: number, maxPercentage: number) =>
    MyJourneyCreator.updateDimensionsCompletion({ contentId, completionById: { [contentId]: { maxPercentage } } });

  test("a part's progress touches only its own dimension, and keeps the order", () => {
    const before = load();
    const { journey, entities } = reduce(before, played(2, 95));

    expect([...entities.dimensions.values()]).toMatchObject([{ id: 20, completed: true }, { id: 10 }]);
    expect(entities.dimensions.get(10)).toBe(before.entities.dimensions.get(10));
    expect(journey).toBe(before.journey);
  });

  test.each([2, 3])('the state stays the same object while content %i is played but not finished', (contentId) => {
    const before = load();
    expect(reduce(before, played(contentId, 50))).toBe(before);
  });

  test('an unlocked dimension stays unlocked when new progress updates the dimensions', () => {
    const unlocked = reduce(load(), MyJourneyCreator.unlockDimensionById({ dimensionId: 10 }));
    expect(reduce(unlocked, played(3, 95)).entities.dimensions.get(10)).toMatchObject({
      isBlocked: false,
      completed: true,
    });
  });

  test('cleaning goes back to loading, but remembers the journey', () => {
    const { loading, journey, entities } = reduce(load(), MyJourneyCreator.cleanMyJourneys());
    expect([loading, journey?.id, entities.dimensions.size]).toEqual([true, 1, 0]);
  });
});

describe('asking whether the screening may be answered', () => {
  const ask = jest.spyOn(guidedJourneyApi, 'getGuidedJourneyCanAnswerSurvey');

  test.each([
    [{ canAnswer: true }, true],
    [undefined, false],
  ])('the answer %j is kept as %s', async (answer, kept) => {
    const { store } = createAppStore();
    const onSuccess = jest.fn();
    ask.mockResolvedValue(answer);
    await store.dispatch(getIsCanAnswerCoordinatedCareThunk({ onSuccess }));
    expect(store.getState().journeys.isCanAnswerCoordinatedCareJourney).toBe(kept);
    expect(onSuccess).toHaveBeenCalledWith(answer?.canAnswer);
  });

  test('an answer for somebody who has signed out meanwhile is not kept', async () => {
    const { store } = createAppStore();
    ask.mockResolvedValue({ canAnswer: true });
    jest.spyOn(VelmoriApiAdapter, 'currentUserId', 'get').mockReturnValueOnce('ana');
    await store.dispatch(getIsCanAnswerCoordinatedCareThunk());
    expect(store.getState().journeys.isCanAnswerCoordinatedCareJourney).toBeUndefined();
  });

  test('a failure goes to onError, or else rejects; onFinally runs either way', async () => {
    const { store } = createAppStore();
    const [onError, onFinally] = [jest.fn(), jest.fn()];
    ask.mockRejectedValue('down');
    await store.dispatch(getIsCanAnswerCoordinatedCareThunk({ onError, onFinally }));
    await expect(store.dispatch(getIsCanAnswerCoordinatedCareThunk({ onFinally }))).rejects.toBe('down');
    expect(onError.mock.calls).toEqual([['down']]);
    expect(onFinally).toHaveBeenCalledTimes(2);
  });
});
