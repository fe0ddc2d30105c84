import { act, renderHook } from '@testing-library/react-native';
import { useRemoteConfigFetchReady } from 'app/config/remote-config/useRemoteConfigFetchReady';
import { recorded } from 'app/platform/recorder';
import { useExperimentTracker } from './experiments/useExperimentTracker';
import { useActionTracker } from './useActionTracker';

jest.mock('app/config/remote-config/useRemoteConfigFetchReady');
const setReady = (isReady: boolean) => jest.mocked(useRemoteConfigFetchReady).mockReturnValue(isReady);
const sent = () => recorded('productAnalytics').map(({ args }) => args);

beforeEach(() => {
  jest.useFakeTimers();
  setReady(false);
});
afterEach(() => jest.useRealTimers());

test('the events of an experiment wait for the remote configuration, then go once and in order', () => {
  const { result, rerender } = renderHook(() => useExperimentTracker('card'));
  act(() => {
    result.current.start({ variant: 'b' });
    result.current.complete();
  });
  expect(sent()).toEqual([]);

  setReady(true);
  rerender({});
  act(() => jest.advanceTimersByTime(20_000));
  expect(sent()).toEqual([
    ['exp_card_start', { variant: 'b' }],
    ['exp_card_end', {}],
  ]);
});

test('the wait ends for good ten seconds after the first event', () => {
  const { result } = renderHook(() => useExperimentTracker('card'));
  act(() => jest.advanceTimersByTime(5_000));
  act(() => result.current.start());
  act(() => jest.advanceTimersByTime(9_999));
  act(() => result.current.start());
  expect(sent()).toHaveLength(0);

  act(() => jest.advanceTimersByTime(1));
  expect(sent()).toHaveLength(2);
  act(() => result.current.complete());
  expect(sent()).toHaveLength(3);
});

test.each([
  ['dash', true],
  ['x'.repeat(25), false],
])('an action tracker for "%s" does not wait, whether or not its name is valid', (item, isValid) => {
  const { result } = renderHook(() => useActionTracker({ scope: 'home', item, interaction: 'seen' }));
  act(() => result.current.publish({ id: 1 }));

  expect(result.current.isValid).toBe(isValid);
  expect(sent()).toEqual([[`at_home_${item}`, { id: 1, interaction: 'seen' }]]);
});
