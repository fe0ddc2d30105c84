import { currentMonthDays } from 'app/components/calendar/rules/currentMonthDays';
import { locale } from 'app/platform/locale';
import { useMoodTrackerDiary } from 'app/store/mood-tracker-diary/useMoodTrackerDiary';
import { monthsBefore } from './diaryDates';

/** The diary. A month is loaded with all the days of its grid, some of which belong to other months. */
export function useDiaryMonths() {
  const { fetchDiary, ...state } = useMoodTrackerDiary();

  function loadGrids(first: Date, last: Date): void {
    fetchDiary(currentMonthDays(first, 0).startDate, currentMonthDays(last, 0).endDate, locale.timeZone());
  }

  return {
    ...state,
    loadMonth: (month: Date) => loadGrids(month, month),
    /** The month before is only one swipe away, so it is loaded too. */
    loadMonthAndPrevious: (month: Date) => loadGrids(monthsBefore(month, 1), month),
  };
}
