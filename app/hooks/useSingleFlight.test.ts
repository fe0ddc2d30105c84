import { renderHook } from '@testing-library/react-native';
import { useSingleFlight } from './useSingleFlight';

test('a double press acts once, and after a failure the newest action can run', async () => {
  const failing = jest.fn().mockRejectedValue(new Error('declined'));
  const { result, rerender } = renderHook((action: () => Promise<string>) => useSingleFlight(action), {
    initialProps: failing,
  });
  const press = result.current;

  await Promise.allSettled([press(), press()]);
  expect(failing).toHaveBeenCalledTimes(1);

  rerender(async () => 'paid');
  expect(await press()).toBe('paid');
});
