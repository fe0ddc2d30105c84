import { renderHook } from '@testing-library/react-native';
import { fakePhone } from 'testing/fakePhone';
import { useAppMeasureTimeInBackground } from './useAppMeasureTimeInBackground';

test.each([
  ['background', [999], 0],
  ['background', [1000], 1],
  ['background', [600, 600], 0],
  // An iPhone's permission dialog makes the app inactive.
  ['inactive', [5000], 0],
] as const)('%s for %j ms: it has called back %i times', (activity, absences, calls) => {
  jest.useFakeTimers();
  const onActive = jest.fn();
  renderHook(() => useAppMeasureTimeInBackground({ checkBackgroundTime: 1000, onActive }));
  for (const ms of absences) {
    fakePhone.setActivity(activity);
    jest.advanceTimersByTime(ms);
    fakePhone.setActivity('foreground');
  }
  expect(onActive).toHaveBeenCalledTimes(calls);
});
