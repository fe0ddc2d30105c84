import { act, renderHook } from '@testing-library/react-native';
import { inAppReviewControl } from 'app/platform/inAppReview';
import { recorded } from 'app/platform/recorder';
import type { AppStore } from 'app/store/AppStore';
import { createAppStore } from 'app/store/createAppStore';
import { helpInSight } from 'app/store/helpInSight';
import { Provider } from 'react-redux';
import type { AppReviewCounterKey } from './AppReviewCountersKeys';
import { AppReviewHelper } from './AppReviewHelper';
import { useConditionalAppReview } from './useConditionalAppReview';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

const promptCount = () => recorded('inAppReview').length;
const letPass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

let store: AppStore;

async function startApp() {
  store = createAppStore().store;
  await letPass(0);
  AppReviewHelper.init();
}

beforeEach(async () => {
  jest.useFakeTimers();
  inAppReviewControl.setAvailable(true);
  await startApp();
});
afterEach(async () => {
  // A write whose timer is thrown away would block every later write of the slice.
  await letPass(MINUTE);
  jest.useRealTimers();
});

test.each([
  ['moodtracker', [5, 10]],
  ['content', [3, 6, 9]],
  ['session', [2, 3, 4, 5, 6, 7, 8, 9, 10]],
  ['unknown', []],
])('the good moments of "%s", up to ten', (name, expected) => {
  const key = name as AppReviewCounterKey;
  const goodCounts = [];
  for (let count = 0; count <= 10; count++) {
    if (AppReviewHelper.applyAppReviewCondition(key)) goodCounts.push(AppReviewHelper.getConter(key));
    AppReviewHelper.incrementCounter(key);
  }
  expect(goodCounts).toEqual(expected);
});

test('two good moments at once prompt once, with one event', async () => {
  AppReviewHelper.setCounter('session', 2);
  await Promise.all([AppReviewHelper.conditionalAppReview('session'), AppReviewHelper.conditionalAppReview('session')]);

  expect(promptCount()).toBe(1);
  expect(recorded('productAnalytics').map(({ args }) => args)).toEqual([
    ['at_home_review_app', { interaction: 'triedToShow' }],
  ]);
});

test('the quiet period ends only at a start, 28 whole days later', async () => {
  await AppReviewHelper.requestAppReview();
  await letPass(28 * DAY - MINUTE);
  await startApp();
  await letPass(MINUTE);
  await AppReviewHelper.requestAppReview();
  expect(promptCount()).toBe(1);

  await startApp();
  await AppReviewHelper.requestAppReview();
  expect(promptCount()).toBe(2);
});

test('after five prompts there is none any more', async () => {
  for (let month = 0; month < 8; month++) {
    await startApp();
    await AppReviewHelper.requestAppReview();
    await letPass(30 * DAY);
  }
  expect(promptCount()).toBe(5);
});

test("while the store's review is unavailable, no prompt is used up", async () => {
  inAppReviewControl.setAvailable(false);
  await AppReviewHelper.requestAppReview();
  expect(recorded()).toEqual([]);

  inAppReviewControl.setAvailable(true);
  await AppReviewHelper.requestAppReview();
  expect(promptCount()).toBe(1);
});

test('nobody is asked while the help lines are in sight, and no prompt is used up', async () => {
  const release = helpInSight.hold();
  await AppReviewHelper.requestAppReview();
  expect(recorded()).toEqual([]);

  release();
  await letPass(MINUTE);
  await AppReviewHelper.requestAppReview();
  expect(promptCount()).toBe(1);
});

test('the counter keeps its value when it is set to something that is no number', () => {
  AppReviewHelper.setCounter('session', 3);
  AppReviewHelper.setCounter('session', Number.NaN);
  expect(AppReviewHelper.getConter('session')).toBe(3);
});

test('a screen prompts for the count it has just raised, and tries only once while it is mounted', async () => {
  const mount = () =>
    renderHook(() => useConditionalAppReview('content'), {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    }).result;
  const finishThreeContents = (screen: ReturnType<typeof mount>) =>
    act(async () => {
      for (let finished = 0; finished < 3; finished++) {
        screen.current.incrementCounter();
        screen.current.requestAppReview();
      }
    });

  const firstScreen = mount();
  inAppReviewControl.setAvailable(false);
  await finishThreeContents(firstScreen);
  inAppReviewControl.setAvailable(true);
  await finishThreeContents(firstScreen);
  expect(promptCount()).toBe(0);

  await finishThreeContents(mount());
  expect(promptCount()).toBe(1);
});
