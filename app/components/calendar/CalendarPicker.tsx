import { useReducer } from 'react';
import type { CalendarPickerProps } from './calendarTypes';
import { MonthCalendar } from './MonthCalendar';
import { NO_SELECTION, selectionReducer } from './rules/selectionReducer';
import { selectionStep } from './rules/selectionStep';

/** Shows the parent's selection if there is one, else its own. A press always continues its own selection. */
export function CalendarPicker({
  selectedType,
  onSelected,
  onDayPress,
  disabledDayPick = false,
  ...calendarProps
}: CalendarPickerProps) {
  const [selection, dispatch] = useReducer(selectionReducer, NO_SELECTION);

  function pick(day: Date) {
    onDayPress?.(day);
    const step = selectionStep(selection, day, { selectedType, disabledDates: calendarProps.disabledDates });
    if (!step) return;
    dispatch(step.action);
    onSelected?.(step.report);
  }

  return <MonthCalendar {...selection} {...calendarProps} disabledDayPick={disabledDayPick} onDayPress={pick} />;
}
