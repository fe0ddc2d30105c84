import { useTranslation } from 'app/config/translations/useTranslation';
import { useToday } from 'app/hooks/useToday';
import { analysisWeekDates } from 'app/screens/moodtracker/diaryDates';
import { useMoodTrackerDiary } from 'app/store/mood-tracker-diary/useMoodTrackerDiary';
import { analyzeDiaryWeek } from './analyzeDiaryWeek';

/** This week and the last, from what the store holds of the diary. */
export function useAnalysisDiary() {
  const t = useTranslation('MOODTRACKER_DIARY.ANALYSIS');
  const { diary } = useMoodTrackerDiary();
  const { currentWeekDate, lastWeekDate } = analysisWeekDates(useToday().toDate());
  return {
    currentWeek: analyzeDiaryWeek(currentWeekDate, diary, t('CURRENT_WEEK')),
    lastWeek: analyzeDiaryWeek(lastWeekDate, diary, t('LAST_WEEK')),
  };
}
