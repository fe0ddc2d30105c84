import { act, renderHook } from '@testing-library/react-native';
import { useBooleanState } from './useBooleanState';

test('toggles from the latest value, with operations that stay the same', () => {
  const { result } = renderHook(() => useBooleanState());
  const first = result.current;
  act(() => {
    first.toggle();
    first.toggle();
  });
  expect(result.current.state).toBe(false);
  act(first.setOn);
  expect(result.current).toEqual({ ...first, state: true });
});
