import { renderHook } from '@testing-library/react-native';
import { fakePhone } from 'testing/fakePhone';
import { useAppMeasureTimeInBackground } from './useAppMeasureTimeInBackground';

test.each([
  [[999], 0],
  [[1000], 1],
  [[600, 600], 0],
])('after absences of %j ms it has called back %i times', (absences, calls) => {
  jest.useFakeTimers();
  const onActive = jest.fn();
  renderHook(() => useAppMeasureTimeInBackground({ checkBackgroundTime: 1000, onActive }));
  for (const ms of absences) {
    fakePhone.setActivity('background');
    jest.advanceTimersByTime(ms);
    fakePhone.setActivity('foreground');
  }
  expect(onActive).toHaveBeenCalledTimes(calls);
});
