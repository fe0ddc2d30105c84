import { act, renderHook } from '@testing-library/react-native';
import { loadLatePart, provideLatePart } from 'app/platform/latePart';
import { useLateModule } from './useLateModule';

test('only "now" fetches the late part; after a failure the hook waits until another load brings it', async () => {
  const fetchLatePart = jest.fn(async () => require('app/shell/latePart')).mockRejectedValueOnce(new Error('offline'));
  provideLatePart(fetchLatePart);
  const pick = () => 'view';
  const needing = (initialProps: Parameters<typeof useLateModule>[1]) =>
    renderHook((need: typeof initialProps) => useLateModule(pick, need), { initialProps });

  const [idle, patient, urgent] = [needing('not-yet'), needing('on-arrival'), needing('not-yet')];
  const results = () => [idle, patient, urgent].map(({ result }) => result.current);
  expect(fetchLatePart).not.toHaveBeenCalled();

  await act(async () => urgent.rerender('now'));
  expect(fetchLatePart).toHaveBeenCalledTimes(1);
  expect(results()).toEqual([undefined, undefined, undefined]);

  await act(loadLatePart);
  urgent.rerender('not-yet');
  expect(results()).toEqual([undefined, 'view', 'view']);
});
