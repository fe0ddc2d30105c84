import { DirectionsMonth } from 'app/components/calendar/DirectionsMonth';
import { dayjs } from 'app/utils/dates';

/** Where a press on this day turns the calendar: to the next or previous month if the day is one to two months away. */
export function directionTowards(day: Date, currentMonth: Date): DirectionsMonth | undefined {
  const moved = (months: number) => dayjs(currentMonth).add(months, 'month').toDate();
  if (day >= moved(1) && day < moved(2)) return DirectionsMonth.Forward;
  if (day <= moved(-1) && day > moved(-2)) return DirectionsMonth.Backward;
  return undefined;
}
