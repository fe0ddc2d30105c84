import { dayjs } from 'app/utils/dates';
import { useState } from 'react';
import { DirectionsMonth } from './DirectionsMonth';

/** The month on show, and a function that moves on by a month and returns the new one. */
export function useCurrentMonth(initialDate: Date | undefined) {
  // Counted from the first date, so that a 31st is still one after passing through February.
  const [firstDate] = useState(() => initialDate ?? new Date());
  const [monthsMoved, setMonthsMoved] = useState(0);

  function move(direction: DirectionsMonth): Date {
    const months = monthsMoved + (direction === DirectionsMonth.Forward ? 1 : -1);
    setMonthsMoved(months);
    return addMonths(firstDate, months);
  }

  return [addMonths(firstDate, monthsMoved), move] as const;
}

function addMonths(date: Date, months: number) {
  return dayjs(date).add(months, 'month').toDate();
}
