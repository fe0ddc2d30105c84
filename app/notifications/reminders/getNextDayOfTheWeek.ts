import { WEEKDAYS, type Weekday } from './Repetition';

/** The next such weekday, at the same time of day as `from`. The day of `from` itself counts, unless `strict`. */
export function getNextDayOfTheWeek(weekday: Weekday, from: Date, strict = false): Date {
  const daysAhead = (WEEKDAYS.indexOf(weekday) - from.getDay() + 7) % 7;
  const next = new Date(from);
  next.setDate(from.getDate() + (strict && daysAhead === 0 ? 7 : daysAhead));
  return next;
}
