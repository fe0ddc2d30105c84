import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { MoodTrackerDiaryThunks } from 'app/store/mood-tracker-diary/MoodTrackerDiaryThunks';

const SHEET_HAS_LEFT_MS = 2000;

/** Clears a recommendation from the store once its sheet, which reads it from there, is out of sight. */
export function useClearRecommendation() {
  const dispatch = useAppDispatch();
  return (scheduleId: string): void => {
    setTimeout(() => dispatch(MoodTrackerDiaryThunks.clearRecommendation(scheduleId)), SHEET_HAS_LEFT_MS);
  };
}
