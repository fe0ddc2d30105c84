import type { Dayjs } from 'dayjs';

// Without dayjs: the reducer files its records by these keys, and would bring it into the browser's start script.

type Moment = string | number | Date | Dayjs;

const DAY_ONLY = /^\d{4}-\d{2}-\d{2}$/;

/** "2030-01", in the named time zone or else in the device's. */
export const keyMonthExtractor = (date: Moment, timeZone?: string) => keyDayExtractor(date, timeZone).slice(0, -3);

/** "2030-01-31", in the named time zone or else in the device's. */
export function keyDayExtractor(date: Moment, timeZone?: string): string {
  // `Date` would take a day without a time for midnight in UTC, which in Brazil is the day before.
  const instant = new Date(typeof date === 'string' && DAY_ONLY.test(date) ? `${date}T00:00:00` : date.valueOf());
  const [month, day, year] = timeZone
    ? instant.toLocaleDateString('en-US', { timeZone }).split('/')
    : [instant.getMonth() + 1, instant.getDate(), instant.getFullYear()];
  return [year, month, day].map((part) => String(part).padStart(2, '0')).join('-');
}
