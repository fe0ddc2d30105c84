import type { CalendarPickerProps, ISelectionReport } from 'app/components/calendar/calendarTypes';
import { isSame } from './isSame';
import { isWithinRangeWithArray } from './isWithinRangeWithArray';
import type { ISelection, SelectionAction } from './selectionReducer';

interface IStep {
  action: SelectionAction;
  report: ISelectionReport;
}

const NOTHING: ISelectionReport = { selected: null, selectedStart: null, selectedEnd: null };

/** What a press on a day does to the selection and what the owner is told; nothing for a press that is ignored. */
export function selectionStep(
  selection: ISelection,
  day: Date,
  { selectedType, disabledDates = [] }: Pick<CalendarPickerProps, 'selectedType' | 'disabledDates'>,
): IStep | undefined {
  if (selectedType === 'range') return rangeStep(selection, day, disabledDates);
  if (selectedType === 'single-range') return singleRangeStep(selection, day);
  return { action: { type: 'SELECTED_DATE', day }, report: { ...NOTHING, selected: day } };
}

function rangeStep(selection: ISelection, day: Date, disabledDates: readonly Date[]): IStep | undefined {
  const { startSelectedDate: start, endSelectedDate: end } = selection;
  if (!start || end) return openRange(isSame('day', day, end) ? start : day);
  if (isWithinRangeWithArray(disabledDates, start, day)) return undefined;
  if (isSame('day', day, start)) return openRange(null);
  if (day < start) return wholeRange(day, start);
  return { action: { type: 'END_SELECTED_DATE', day }, report: { ...NOTHING, selectedStart: start, selectedEnd: day } };
}

function singleRangeStep(selection: ISelection, day: Date): IStep {
  const { selectedDate: single, startSelectedDate: start, endSelectedDate: end } = selection;
  if (!single) {
    if (isSame('day', day, end)) return onlyDay(start);
    return onlyDay(isSame('day', day, start) ? end : day);
  }
  if (isSame('day', day, single)) return onlyDay(null);
  return day < single ? wholeRange(day, single) : wholeRange(single, day);
}

function openRange(start: Date | null): IStep {
  return {
    action: { type: 'START_END_SELECTED_DATE', start, end: null },
    report: { ...NOTHING, selectedStart: start },
  };
}

function wholeRange(start: Date, end: Date): IStep {
  return {
    action: { type: 'START_END_RESET_SINGLE_DATE', start, end },
    report: { ...NOTHING, selectedStart: start, selectedEnd: end },
  };
}

function onlyDay(day: Date | null): IStep {
  return { action: { type: 'SINGLE_RESET_START_END_DATE', day }, report: { ...NOTHING, selected: day } };
}
