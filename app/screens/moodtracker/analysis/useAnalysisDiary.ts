import { useTranslation } from 'app/config/translations/useTranslation';
import { analysisWeekDates } from 'app/screens/moodtracker/diaryDates';
import { useMoodTrackerDiary } from 'app/store/mood-tracker-diary/useMoodTrackerDiary';
import { useMemo } from 'react';
import { analyzeDiaryWeek } from './analyzeDiaryWeek';

/** This week and the last, from what the store holds of the diary. */
export function useAnalysisDiary() {
  const t = useTranslation('MOODTRACKER_DIARY.ANALYSIS');
  const { diary } = useMoodTrackerDiary();
  // The clock is read anew with each change of the diary.
  return useMemo(() => {
    const { currentWeekDate, lastWeekDate } = analysisWeekDates(new Date());
    return {
      currentWeek: analyzeDiaryWeek(currentWeekDate, diary, t('CURRENT_WEEK')),
      lastWeek: analyzeDiaryWeek(lastWeekDate, diary, t('LAST_WEEK')),
    };
  }, [diary, t]);
}
