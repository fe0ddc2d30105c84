/*
 * Checks that jumps follow the tab indexes, whatever the order of registration, and pass over a
 * field that was taken out.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Form } from './Form';
import { useFormContext } from './useFormContext';

test.each([
  ['jumpNext', 0, [2]],
  ['jumpNext', 2, [10]],
  ['jumpNext', 10, []],
  ['jumpPrevious', 10, [2]],
  ['jumpPrevious', 0, []],
] as const)('%s from field %d focuses %j', (jump, from, expected) => {
  const focused: number[] = [];
  const { result } = renderHook(useFormContext, { wrapper: Form });
  for (const index of [10, 0, 5, 2]) result.current?.onRef(index, { focus: () => focused.push(index) });
  result.current?.onRef(5, null);

  // The jump reads the focused index of the latest render, so these changes must be rendered
  // first.
  act(() => {
    result.current?.setFocused(from);
    result.current?.setBlurred(5); // A late blur of the field that had the focus before.
  });
  result.current?.[jump]();

  expect(focused).toEqual(expected);
});
