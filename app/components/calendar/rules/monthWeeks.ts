import type { WeekStart } from 'app/components/calendar/calendarTypes';
import { dayjs } from 'app/utils/dates';
import { currentMonthDays } from './currentMonthDays';

/** The four to six rows of a month's grid, each day at its local midnight. */
export function monthWeeks(currentMonth: Date, weekStartsOn: WeekStart): Date[][] {
  const { startDate, endDate } = currentMonthDays(currentMonth, weekStartsOn);
  const dayAt = (index: number) => dayjs(startDate).add(index, 'day').startOf('day').toDate();
  const weeks: Date[][] = [];
  for (let first = 0; dayAt(first) <= endDate; first += 7) {
    weeks.push(Array.from({ length: 7 }, (_, column) => dayAt(first + column)));
  }
  return weeks;
}
