import { act, renderHook } from '@testing-library/react-native';
import { useFetchingState } from './useFetchingState';

test('begins loading, merges the fields of the caller last and keeps extra ones', () => {
  const { result } = renderHook(() => useFetchingState<{ total?: number }>());
  const first = result.current;
  expect(first).toMatchObject({ loading: true, error: false });

  act(() => {
    first.onSetState({ total: 3 });
    first.setOnError();
  });
  expect(result.current).toEqual({ ...first, loading: false, error: true, total: 3 });

  act(() => first.setOff({ loading: true }));
  expect(result.current).toMatchObject({ loading: true, error: false, total: 3 });
});
