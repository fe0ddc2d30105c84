/*
 * Works out how one day of the grid is marked, from the shown month, today, the selection and the
 * limits. What counts is the calendar day, whatever hour the caller's dates carry.
 */
import type { IDayFlags, IDayLimits, ISelectedDays } from 'app/components/calendar/calendarTypes';
import { dayjs } from 'app/utils/dates';
import { isBetween } from './isBetween';
import { isSame } from './isSame';

interface IDayContext extends ISelectedDays, IDayLimits {
  currentMonth: Date;
  today: Date;
}

export function dayFlags(day: Date, context: IDayContext): IDayFlags {
  const { startSelectedDate: start, endSelectedDate: end, minDate, maxDate, disabledDates = [] } = context;
  const isSingleSelectedDate = isSame('day', day, context.selectedDate);
  const isStartSelectedDate = isSame('day', day, start);
  const isEndSelectedDate = isSame('day', day, end);
  const isIntermediateSelectedDate = !!start && !!end && isBetween(start, end, day);
  // Today loses its flag at either end of a complete range, so its ring does not narrow the cap
  // there. A start without an end keeps it.
  const isEndOfWholeRange = !!start && !!end && (isStartSelectedDate || isEndSelectedDate);
  const isDisabledParticularDate = disabledDates.some((date) => isSame('day', day, date));
  const isTooEarly = !!minDate && dayjs(day).isBefore(minDate, 'day');
  // Relies on `day` being a midnight: 00:00 on the 10th is not after a `maxDate` of 15:00 that
  // day, but 00:00 on the 11th is.
  const isTooLate = !!maxDate && day > maxDate;

  return {
    isToday: isSame('day', day, context.today) && !isEndOfWholeRange,
    isDisabledParticularDate,
    isDisabledDate: isTooEarly || isTooLate || isDisabledParticularDate,
    isNotSameMonthDate: !isSame('month', day, context.currentMonth),
    isSingleSelectedDate,
    isStartSelectedDate,
    isEndSelectedDate,
    isIntermediateSelectedDate,
    isSelectedDate: isSingleSelectedDate || isStartSelectedDate || isEndSelectedDate || isIntermediateSelectedDate,
  };
}
