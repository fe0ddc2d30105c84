import { MoodTrackerApi } from 'app/services/mood-tracker/MoodTrackerApi';
import type { AppThunk } from 'app/store/AppThunk';
import { type Outcome, settleRequest } from 'app/store/settleRequest';
import { MoodTrackerDiaryActionCreators as Diary } from './MoodTrackerDiaryActionCreators';
import { moodRecommendationSelector } from './moodTrackerSelectors';

export const MoodTrackerDiaryThunks = {
  /** Loads may overlap: each answer replaces only the days that it lists. */
  load:
    (startDate: Date, endDate: Date, timeZone: string): AppThunk<Promise<Outcome>> =>
    (dispatch) => {
      dispatch(Diary.start());
      return settleRequest(MoodTrackerApi.getDiary(startDate, endDate, timeZone), {
        scope: 'MoodTrackerDiaryThunks.load',
        onAnswer: (answer) => dispatch(Diary.success(answer)),
        onFailure: (error) => dispatch(Diary.failure(error)),
      });
    },

  /** A newer recommendation stays. */
  clearRecommendation:
    (scheduleId: string): AppThunk =>
    (dispatch, getState) => {
      if (moodRecommendationSelector(getState())?.scheduleId === scheduleId) dispatch(Diary.setRecommendationData());
    },
};
