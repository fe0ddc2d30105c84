import { dayjs } from 'app/utils/dates';

/** Whether the day lies between two others, which may come in either order and do not count themselves. */
export function isBetween(start: Date, end: Date, day: Date): boolean {
  const [first, last] = start <= end ? [start, end] : [end, start];
  return dayjs(day).isAfter(first, 'day') && dayjs(day).isBefore(last, 'day');
}
