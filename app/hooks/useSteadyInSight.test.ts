import { act, renderHook } from '@testing-library/react-native';
import { useSteadyInSight } from './useSteadyInSight';

let mockIsInFront = true;
jest.mock('./useIsScreenInFront', () => ({ useIsScreenInFront: () => mockIsInFront }));

type Call = Parameters<typeof useSteadyInSight<string>>;

test.each<[string, [isInFront: boolean, ...Call][], unknown[]]>([
  [
    'waits, then stands still',
    [
      [true, 'none', false],
      [true, 'A', true],
      [true, 'B', true],
    ],
    [undefined, 'A', 'A'],
  ],
  [
    'is up to date at the return',
    [
      [true, 'A', true],
      [false, 'B', true],
      [true, 'B', true],
    ],
    ['A', 'B', 'B'],
  ],
  [
    'waits anew for another subject',
    [
      [true, 'A', true, 'a'],
      [true, 'A', false, 'b'],
      [true, 'B', true, 'b'],
    ],
    ['A', undefined, 'B'],
  ],
])('%s', (_case, calls, expected) => {
  const view = renderHook((call: Call) => useSteadyInSight(...call), { initialProps: ['', false] as Call });
  const seen = calls.map(([isInFront, ...call]) => {
    mockIsInFront = isInFront;
    view.rerender(call);
    return view.result.current;
  });
  expect(seen).toEqual(expected);
});

test('after two seconds it waits no more, and a late answer changes nothing', () => {
  jest.useFakeTimers();
  const view = renderHook((call: Call) => useSteadyInSight(...call), { initialProps: ['none', false] as Call });
  act(() => jest.advanceTimersByTime(1999));
  expect(view.result.current).toBeUndefined();
  act(() => jest.advanceTimersByTime(1));
  expect(view.result.current).toBe('none');
  view.rerender(['A', true]);
  expect(view.result.current).toBe('none');
});

test('an answer that never comes holds nobody up a second time', () => {
  jest.useFakeTimers();
  const view = renderHook(() => useSteadyInSight('none', false));
  act(() => jest.advanceTimersByTime(2000));
  for (const isInFront of [false, true]) {
    mockIsInFront = isInFront;
    view.rerender({});
  }
  expect(view.result.current).toBe('none');
});
