import { currentMonthDays } from 'app/components/calendar/rules/currentMonthDays';
import { locale } from 'app/platform/locale';
import { useMoodTrackerDiary } from 'app/store/mood-tracker-diary/useMoodTrackerDiary';
import { monthsBefore } from './diaryDates';

/** The diary, which is loaded by whole month grids. */
export function useDiaryMonths() {
  const { fetchDiary, ...state } = useMoodTrackerDiary();

  function loadGrids(first: Date, last: Date): void {
    fetchDiary(currentMonthDays(first, 0).startDate, currentMonthDays(last, 0).endDate, locale.timeZone());
  }

  return {
    ...state,
    loadMonth: (month: Date) => loadGrids(month, month),
    /** The month before is one swipe away, and so comes along. */
    loadMonthAndPrevious: (month: Date) => loadGrids(monthsBefore(month, 1), month),
  };
}
