import { act, renderHook } from '@testing-library/react-native';
import { useCollapsible } from './useCollapsible';

test('an open card takes the height of its content at once; only a press animates it', () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useCollapsible({ duration: 200 }, true));
  const height = () => Number(JSON.stringify(result.current.animatedHeight));
  const measure = (to: number) =>
    act(() => result.current.onLayout({ nativeEvent: { layout: { x: 0, y: 0, width: 300, height: to } } } as never));

  for (const size of [100, 156]) {
    measure(size);
    expect(height()).toBe(size);
  }
  act(() => result.current.onPress());
  act(() => jest.advanceTimersByTime(100));
  expect(height()).toBeGreaterThan(0);
  expect(height()).toBeLessThan(156);
  act(() => jest.advanceTimersByTime(200));
  expect(height()).toBe(0);
});
