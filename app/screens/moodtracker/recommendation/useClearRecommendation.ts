import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { MoodTrackerDiaryThunks } from 'app/store/mood-tracker-diary/MoodTrackerDiaryThunks';

const SHEET_HAS_LEFT_MS = 2000;

/** Forgets a recommendation once its sheet, which draws it from the store, is out of sight. */
export function useClearRecommendation() {
  const dispatch = useAppDispatch();
  return (scheduleId: string): void => {
    setTimeout(() => dispatch(MoodTrackerDiaryThunks.clearRecommendation(scheduleId)), SHEET_HAS_LEFT_MS);
  };
}
