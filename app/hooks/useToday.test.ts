import { act, renderHook } from '@testing-library/react-native';
import { fakePhone } from 'testing/fakePhone';
import { useUpcomingDay } from './useToday';

test.each([
  ['today', undefined, '2030-03-06'],
  ['a day that is over by then', '2030-03-05T10:00:00-03:00', '2030-03-06'],
  ['a later day', '2030-03-09T10:00:00-03:00', '2030-03-09'],
  ['a link’s nonsense', 'amanhã', '2030-03-06'],
])('an app that was left open overnight with %s', (_case, first, shown) => {
  jest.useFakeTimers({ now: new Date('2030-03-05T23:50:00-03:00') });
  const { result } = renderHook(() => useUpcomingDay(first));
  fakePhone.setActivity('background');
  jest.setSystemTime(new Date('2030-03-06T08:00:00-03:00'));
  act(() => fakePhone.setActivity('foreground'));
  expect(result.current[0].format('YYYY-MM-DD')).toBe(shown);
});
