import { DirectionsMonth } from 'app/components/calendar/DirectionsMonth';
import { dayjs } from 'app/utils/dates';

/** The move that a press on this day asks for: one when it lies a whole month, but not two, from the month's value. */
export function directionTowards(day: Date, currentMonth: Date): DirectionsMonth | undefined {
  const moved = (months: number) => dayjs(currentMonth).add(months, 'month').toDate();
  if (day >= moved(1) && day < moved(2)) return DirectionsMonth.Forward;
  if (day <= moved(-1) && day > moved(-2)) return DirectionsMonth.Backward;
  return undefined;
}
