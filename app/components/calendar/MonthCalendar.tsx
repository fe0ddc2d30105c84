/*
 * Shows one month with its header, weekday row and grid, and keeps which month that is as its own
 * state. Selection and limits come from the caller and pass through to the grid. Arrows and day
 * presses meet in `changeMonth`, which moves the month, announces the new title and tells the
 * caller. Caller components can replace the header, its buttons, the weekday row or the days.
 */
import { announce } from 'app/hooks/useAnnouncement';
import { useStableHandler } from 'app/hooks/useStableHandler';
import { formatDate } from 'app/utils/dates';
import { View } from 'react-native';
import { CalendarHeader } from './CalendarHeader';
import { Cells } from './Cells';
import type { CalendarProps } from './calendarTypes';
import { createProps } from './createProps';
import { DirectionsMonth } from './DirectionsMonth';
import { dateFormats } from './dateFormats';
import { directionTowards } from './rules/directionTowards';
import { isSame } from './rules/isSame';
import { useCurrentMonth } from './useCurrentMonth';
import { Week } from './Week';

export function MonthCalendar({
  initialDate,
  selectedDate,
  startSelectedDate,
  endSelectedDate,
  minDate,
  maxDate,
  disabledDates,
  weekStartsOn = 1,
  weekdays,
  headerDateFormat = dateFormats.headerFormat,
  disabledDayPick = true,
  onDayPress,
  onMonthChange,
  HeaderComponent,
  HeaderButtonComponent,
  WeekdaysComponent,
  DayComponent,
  ...otherProps
}: CalendarProps) {
  const { header, week, grid, day: dayStyles, rest: viewProps } = createProps(otherProps);
  const [currentMonth, move] = useCurrentMonth(initialDate);

  function changeMonth(direction: DirectionsMonth) {
    // `currentMonth` still holds the old month in this render, so the lines below use the month
    // that `move` returns.
    const month = move(direction);
    announce(formatDate(month, headerDateFormat));
    onMonthChange?.(month, direction, selectedDate);
  }

  function pressDay(day: Date) {
    // The month turns first, so `onMonthChange` runs before `onDayPress` and gets the selection
    // from before the press. `Day` draws nothing outside the month, so this matters with a
    // `DayComponent`.
    const direction = directionTowards(day, currentMonth);
    if (direction) changeMonth(direction);
    onDayPress?.(day);
  }

  // The hooks in here run on each render, even when `HeaderComponent` takes the header's place.
  const monthControls = {
    currentMonth: formatDate(currentMonth, headerDateFormat).toUpperCase(),
    onPrevMonth: useStableHandler(() => changeMonth(DirectionsMonth.Backward)),
    onNextMonth: useStableHandler(() => changeMonth(DirectionsMonth.Forward)),
  };
  const stablePressDay = useStableHandler(pressDay);

  // A built-in arrow goes off in the month of its limit. Without a limit `isSame` is false, and
  // the arrow stays on unless its own prop turns it off.
  return (
    <View {...viewProps}>
      {HeaderComponent ? (
        <HeaderComponent {...monthControls} />
      ) : (
        <CalendarHeader
          {...monthControls}
          {...header}
          disableLeftHeaderButton={header.disableLeftHeaderButton || isSame('month', currentMonth, minDate)}
          disableRightHeaderButton={header.disableRightHeaderButton || isSame('month', currentMonth, maxDate)}
          HeaderButtonComponent={HeaderButtonComponent}
        />
      )}
      {WeekdaysComponent ? <WeekdaysComponent /> : <Week {...week} weekStartsOn={weekStartsOn} weekdays={weekdays} />}
      <Cells
        {...grid}
        currentMonth={currentMonth}
        weekStartsOn={weekStartsOn}
        selectedDate={selectedDate}
        startSelectedDate={startSelectedDate}
        endSelectedDate={endSelectedDate}
        minDate={minDate}
        maxDate={maxDate}
        disabledDates={disabledDates}
        disabledDayPick={disabledDayPick}
        dayStyles={dayStyles}
        DayComponent={DayComponent}
        onDayPress={stablePressDay}
      />
    </View>
  );
}
