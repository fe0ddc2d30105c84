import type { WeekStart } from 'app/components/calendar/calendarTypes';
import { dayjs } from 'app/utils/dates';

/** The bounds of a month's grid, which is made of whole weeks. */
export function currentMonthDays(currentMonth: Date, weekStartsOn: WeekStart) {
  const first = dayjs(currentMonth).startOf('month');
  const last = first.endOf('month');
  const column = (weekday: number) => (weekday - weekStartsOn + 7) % 7;
  return {
    monthStart: first.toDate(),
    startDate: first.subtract(column(first.day()), 'day').startOf('day').toDate(),
    endDate: last.add(6 - column(last.day()), 'day').toDate(),
  };
}
