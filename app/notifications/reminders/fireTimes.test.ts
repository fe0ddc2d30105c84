import { firstFireTime } from './firstFireTime';
import { getNextDayOfTheWeek } from './getNextDayOfTheWeek';
import { occurrencesOf } from './occurrencesOf';

/** May 2030, whose 6th is a Monday. */
const may = (time: string) => new Date(`2030-05-${time}`);

test.each([
  ['later today', '06T19:00:45', '06T18:00', '06T19:00'],
  ['earlier today', '06T19:00', '06T20:00', '07T19:00'],
  ['the minute that is running', '06T19:00:45', '06T19:00:30', '07T19:00'],
  ['a past day, at a time still to come', '01T19:00', '06T18:00', '06T19:00'],
  ['a past day, at a time that is over', '01T19:00', '06T20:00', '07T19:00'],
  ['a day to come', '09T08:00', '06T20:00', '09T08:00'],
])('first fire time: %s', (_case, wanted, now, expected) => {
  expect(firstFireTime(may(wanted), may(now))).toEqual(may(expected));
});

test.each([
  ['mon', false, '06T19:00'],
  ['mon', true, '13T19:00'],
  ['wed', true, '08T19:00'],
  ['sun', false, '12T19:00'],
] as const)('from a Monday to %s, strict: %s', (weekday, strict, expected) => {
  expect(getNextDayOfTheWeek(weekday, may('06T19:00'), strict)).toEqual(may(expected));
});

test('each weekday in the set gets its first date after the start, even a weekday that is set to false', () => {
  const start = firstFireTime(may('06T19:00'), may('06T20:00'));
  expect(occurrencesOf(start, { mon: true, wed: false })).toEqual([
    { date: may('13T19:00'), repeatType: 'week' },
    { date: may('08T19:00'), repeatType: 'week' },
  ]);
});
