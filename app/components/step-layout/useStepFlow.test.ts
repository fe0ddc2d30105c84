import { act, renderHook } from '@testing-library/react-native';
import { useStepFlow } from './useStepFlow';

type Flow = ReturnType<typeof useStepFlow<string>>;

test.each<[string, (flow: Flow) => unknown, string, string[]]>([
  ['next', (flow) => flow.next('b'), 'a b [c]', []],
  ['a double press moves once', (flow) => [flow.next('b'), flow.next('b')], 'a b [c]', []],
  ['next on the last step', (flow) => [flow.next('b'), flow.next('c')], 'a b [c]', ['finish']],
  ['back on the first step', (flow) => [flow.back(), flow.back()], '[a] b c', ['leave']],
  ['a move in a list that was just changed', (flow) => [flow.setSteps(() => ['b', 'x']), flow.next('b')], 'b [x]', []],
  ['the current step is taken out', (flow) => flow.setSteps(() => ['a', 'c']), 'a [c]', []],
  ['the list ends before the current step', (flow) => flow.setSteps(() => ['a']), '[a]', []],
  ['a push replaces what followed', (flow) => flow.push('x'), 'a b [x]', []],
  ['a push on an empty list', (flow) => [flow.start([]), flow.push('x')], '[x]', []],
  ['a step that is not in the list', (flow) => flow.goTo('x'), 'a [b] c', []],
  ['a new start', (flow) => flow.start(['x', 'b']), '[x] b', []],
])('moving through the steps: %s', (_case, press, expected, expectedEnds) => {
  const ends: string[] = [];
  const { result } = renderHook(() =>
    useStepFlow<string>(['a', 'b', 'c'], { onFinish: () => ends.push('finish'), onLeave: () => ends.push('leave') }),
  );
  act(() => result.current.goTo('b'));

  act(() => void press(result.current));

  const { steps, index } = result.current;
  expect(steps.map((step, place) => (place === index ? `[${step}]` : step)).join(' ')).toBe(expected);
  expect(ends).toEqual(expectedEnds);
});
