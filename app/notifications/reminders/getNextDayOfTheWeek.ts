import { WEEKDAYS, type Weekday } from './Repetition';

/** That weekday at the time of day of `from`: on `from` itself if it is one, unless `strict`. */
export function getNextDayOfTheWeek(weekday: Weekday, from: Date, strict = false): Date {
  const daysAhead = (WEEKDAYS.indexOf(weekday) - from.getDay() + 7) % 7;
  const next = new Date(from);
  next.setDate(from.getDate() + (strict && daysAhead === 0 ? 7 : daysAhead));
  return next;
}
