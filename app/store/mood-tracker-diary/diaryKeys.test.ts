import { dayjs } from 'app/utils/dates';
import { keyDayExtractor, keyMonthExtractor } from './diaryKeys';

test.each([
  ['an instant, in the zone of the device', '2030-01-01T01:30:00Z', undefined, '2029-12-31'],
  ['an instant, in a named zone', '2030-01-01T01:30:00Z', 'Europe/Lisbon', '2030-01-01'],
  ['a day without a time', '2030-03-01', undefined, '2030-03-01'],
  ['a dayjs', dayjs('2030-03-09T12:00:00Z'), 'America/Manaus', '2030-03-09'],
])("the diary's day of %s", (_case, date, timeZone, day) => {
  expect(keyDayExtractor(date, timeZone)).toBe(day);
  expect(keyMonthExtractor(date, timeZone)).toBe(day.slice(0, 7));
});
