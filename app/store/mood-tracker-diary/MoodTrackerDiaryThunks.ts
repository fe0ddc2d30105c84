import type { MoodRecord } from 'app/services/mood-tracker/MoodRecord';
import { MoodTrackerApi } from 'app/services/mood-tracker/MoodTrackerApi';
import type { AppThunk } from 'app/store/AppThunk';
import { type Outcome, settleRequest } from 'app/store/settleRequest';
import { MoodTrackerDiaryActionCreators as Diary } from './MoodTrackerDiaryActionCreators';
import { moodRecommendationSelector } from './moodTrackerSelectors';

let savedRecords = 0;

export const MoodTrackerDiaryThunks = {
  /** Loads may overlap: each replaces only the days that it lists. One that a new record overtakes is repeated. */
  load:
    (startDate: Date, endDate: Date, timeZone: string): AppThunk<Promise<Outcome>> =>
    (dispatch) => {
      const savedBefore = savedRecords;
      dispatch(Diary.start());
      return settleRequest(MoodTrackerApi.getDiary(startDate, endDate, timeZone), {
        scope: 'MoodTrackerDiaryThunks.load',
        onAnswer(answer) {
          const isCurrent = savedRecords === savedBefore;
          dispatch(isCurrent ? Diary.success(answer) : MoodTrackerDiaryThunks.load(startDate, endDate, timeZone));
        },
        onFailure: (error) => dispatch(Diary.failure(error)),
      });
    },

  /** For a record that the server has just taken. */
  add:
    (record: MoodRecord): AppThunk =>
    (dispatch) => {
      savedRecords += 1;
      dispatch(Diary.add(record));
    },

  /** A newer recommendation stays. */
  clearRecommendation:
    (scheduleId: string): AppThunk =>
    (dispatch, getState) => {
      if (moodRecommendationSelector(getState())?.scheduleId === scheduleId) dispatch(Diary.setRecommendationData());
    },
};
