import { analysisWeekDates, isSameDay, momentToDate } from './diaryDates';

test.each([
  ['a Monday', '2030-01-07T00:00', '06/01/2030', '30/12/2029'],
  ['the last minute of a Saturday', '2030-01-12T23:59', '06/01/2030', '30/12/2029'],
  ['a Sunday, which still looks at the week that has ended', '2030-01-13T10:00', '06/01/2030', '30/12/2029'],
  ['the Monday after', '2030-01-14T10:00', '13/01/2030', '06/01/2030'],
])('the weeks of %s', (_case, now, current, last) => {
  expect(analysisWeekDates(new Date(now))).toEqual({
    currentWeekDate: momentToDate(current),
    lastWeekDate: momentToDate(last),
  });
});

test('days are those of the device, not of Greenwich', () => {
  expect(momentToDate('10/01/2024').toISOString()).toBe('2024-01-10T03:00:00.000Z');
  expect(isSameDay('2024-01-10T03:00:00Z', '2024-01-11T02:59:00Z')).toBe(true);
  expect(isSameDay(undefined, new Date())).toBe(false);
});
