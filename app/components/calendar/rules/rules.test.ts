/*
 * Checks the calendar's rules as plain functions, without rendering. The tables cover the grid of
 * a month, the flags of a day, the turn a pressed day causes and the weekday labels. The last
 * block plays whole series of presses through `selectionStep` and `selectionReducer`, the pair
 * that `CalendarPicker` runs on a press.
 */
import type { CalendarPickerProps } from 'app/components/calendar/calendarTypes';
import { formatDate } from 'app/utils/dates';
import { dayFlags } from './dayFlags';
import { directionTowards } from './directionTowards';
import { monthWeeks } from './monthWeeks';
import { NO_SELECTION, selectionReducer } from './selectionReducer';
import { selectionStep } from './selectionStep';
import { weekdayLabels } from './weekdayLabels';

/**
 * Months count from 0, so 2 is March. A day past the end rolls over: `march(32)` is 1 April.
 */
const march = (day: number, hour = 0) => new Date(2030, 2, day, hour);

// Columns: case, a date in the month, first weekday, first and last day of the grid, rows. April
// 2030 from Monday runs from 1 April to 5 May, 35 days in 5 rows. The summer time case tests the
// skip only in a time zone whose clocks jump over a midnight in that grid.
test.each([
  ['begins on the Monday that opens its rows', '2030-04-15', 1, '01/04', '05/05', 5],
  ['the same month in rows from Sunday', '2030-04-15', 0, '31/03', '04/05', 5],
  ['ends on a Monday', '2030-09-15', 1, '26/08', '06/10', 6],
  ['ends on a Sunday, in rows from Sunday', '2030-03-15', 0, '24/02', '06/04', 6],
  ['ends on the Sunday that closes its rows', '2030-03-15', 1, '25/02', '31/03', 5],
  ['a February of four rows', '2027-02-15', 1, '01/02', '28/02', 4],
  ['summer time skips a midnight', '2018-11-15', 0, '28/10', '01/12', 5],
] as const)('the grid of a month: %s', (_case, month, weekStartsOn, first, last, rows) => {
  // Without a zone the text is read as local time. Mid-afternoon shows that the hour does not
  // shift the grid.
  const weeks = monthWeeks(new Date(`${month}T15:00`), weekStartsOn);
  const days = weeks.flat().map((day) => formatDate(day, 'DD/MM'));
  // The set drops repeated days, so its size reaches `rows * 7` only if no day comes twice.
  expect([days[0], days.at(-1), weeks.length, new Set(days).size]).toEqual([first, last, rows, rows * 7]);
});

/**
 * The start is late and the end early in their days, so a comparison by the hour would mark the
 * wrong days.
 */
const range = { startSelectedDate: march(10, 18), endSelectedDate: march(14, 9) };

test.each([
  ['the day of minDate', 10, { minDate: march(10, 15) }, []],
  ['the day before minDate', 9, { minDate: march(10, 15) }, ['isDisabledDate']],
  ['the day before a minDate at midnight', 9, { minDate: march(10) }, ['isDisabledDate']],
  ['the day of maxDate', 10, { maxDate: march(10) }, []],
  ['the day after maxDate', 11, { maxDate: march(10, 23) }, ['isDisabledDate']],
  ['a disabled date', 10, { disabledDates: [march(10, 8)] }, ['isDisabledParticularDate', 'isDisabledDate']],
  ['a day of the next month', 32, {}, ['isNotSameMonthDate']],
  ['the selected day', 10, { selectedDate: march(10, 8) }, ['isSingleSelectedDate', 'isSelectedDate']],
  ['the end of a range', 14, range, ['isEndSelectedDate', 'isSelectedDate']],
  ['today, at the start of a range', 10, { ...range, today: march(10) }, ['isStartSelectedDate', 'isSelectedDate']],
  [
    'today, in a range',
    12,
    { ...range, today: march(12) },
    ['isToday', 'isIntermediateSelectedDate', 'isSelectedDate'],
  ],
  ['today, opening a range', 1, { startSelectedDate: march(1) }, ['isToday', 'isStartSelectedDate', 'isSelectedDate']],
])('the flags of %s', (_case, day, context, expected) => {
  // `context` comes last, so a case can replace the default today, 1 March at noon.
  const flags = dayFlags(march(day), { currentMonth: march(20), today: march(1, 12), ...context });
  // Gathers the names of the flags that are on. The order counts, so expected lists follow the
  // order of keys in the object `dayFlags` returns.
  expect(Object.entries(flags).flatMap(([name, isOn]) => (isOn ? name : []))).toEqual(expected);
});

test.each([
  ['in the same month', march(31), undefined],
  ['in the next month, less than a month away', new Date(2030, 3, 2), undefined],
  ['a month later', new Date(2030, 3, 3), 'forward'],
  ['two months later', new Date(2030, 4, 3), undefined],
  ['a month earlier', new Date(2030, 1, 2), 'backward'],
])('a pressed day %s', (_case, day, direction) => {
  // Counted from 2 March 15:00, forward begins at 2 April 15:00. Midnight on 2 April is therefore
  // too early, and midnight on 3 April is the first to turn the page.
  expect(directionTowards(day, march(2, 15))).toBe(direction);
});

// Own labels start with Sunday, so from Monday `a` moves to the end. Lists of none or six fall
// back to the default letters.
test.each([
  [1, [], 'STQQSSD'],
  [0, [], 'DSTQQSS'],
  [1, [...'abcdefg'], 'bcdefga'],
  [1, [...'abcdef'], 'STQQSSD'],
] as const)('weekday labels from %i with %j', (weekStartsOn, ownLabels, expected) => {
  expect(weekdayLabels(weekStartsOn, ownLabels).join('')).toBe(expected);
});

describe('presses in the picker, with the 20th disabled', () => {
  /** The selection and the last report, each as [single day, start, end]. */
  function press(selectedType: CalendarPickerProps['selectedType'], days: readonly number[]) {
    // Carried from press to press, as the picker's state is between renders.
    let selection = NO_SELECTION;
    let step: ReturnType<typeof selectionStep>;
    for (const day of days) {
      step = selectionStep(selection, march(day), { selectedType, disabledDates: [march(20, 9)] });
      // An ignored press gives no step and leaves the selection alone.
      if (step) selection = selectionReducer(selection, step.action);
    }
    const numbers = (...dates: (Date | null)[]) => dates.map((date) => date?.getDate() ?? null);
    return {
      selection: numbers(selection.selectedDate, selection.startSelectedDate, selection.endSelectedDate),
      report: step && numbers(step.report.selected, step.report.selectedStart, step.report.selectedEnd),
    };
  }

  // A second press sorts the ends, so 10 then 5 gives 5 to 10. A third press in `range` starts
  // anew. In `single-range`, a third press on one end leaves the other as the single day: 12, 8,
  // 12 gives 8. There, 12 to 25 is accepted although the 20th lies inside.
  test.each([
    [undefined, [5, 10], [10, null, null]],
    ['single', [5, 5], [5, null, null]],
    ['range', [5], [null, 5, null]],
    ['range', [5, 5], [null, null, null]],
    ['range', [10, 5], [null, 5, 10]],
    ['range', [5, 10], [null, 5, 10]],
    ['range', [5, 10, 10], [null, 5, null]],
    ['range', [5, 10, 5], [null, 5, null]],
    ['range', [5, 10, 25], [null, 25, null]],
    ['single-range', [12], [12, null, null]],
    ['single-range', [12, 12], [null, null, null]],
    ['single-range', [12, 8], [null, 8, 12]],
    ['single-range', [12, 25], [null, 12, 25]],
    ['single-range', [12, 8, 12], [8, null, null]],
    ['single-range', [12, 8, 8], [12, null, null]],
    ['single-range', [12, 8, 10], [10, null, null]],
  ] as const)('%s: %j gives %j', (selectedType, days, expected) => {
    expect(press(selectedType, days)).toEqual({ selection: expected, report: expected });
  });

  // The disabled 20th lies between the ends in both orders. The refused second press keeps the
  // first day as the start and reports nothing.
  test.each([
    [18, 22],
    [22, 18],
  ])('a range from %i to %i is ignored', (start, end) => {
    expect(press('range', [start, end])).toEqual({ selection: [null, start, null], report: undefined });
  });
});
