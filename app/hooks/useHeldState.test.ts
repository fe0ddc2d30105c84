import { act, renderHook } from '@testing-library/react-native';
import { useHeldState } from './useHeldState';

test('a change from content that has unmounted reaches the content that has taken its place', () => {
  const holder: { current: { page: number } | undefined } = { current: undefined };
  const covered = renderHook(() => useHeldState(holder, { page: 0 }));
  covered.unmount();
  const present = renderHook(() => useHeldState(holder, { page: 0 }));

  act(() => covered.result.current.change({ page: 1 }));
  expect(present.result.current.value).toEqual({ page: 1 });
});
