import type { MoodRecord } from 'app/services/mood-tracker/MoodRecord';
import type { RootState } from 'app/store/RootState';
import { createSelector } from 'reselect';

export const moodTrackerSelector = (state: RootState) => state.moodTrackerDiary;

export const moodRecommendationSelector = (state: RootState) => state.moodTrackerDiary.recommendation;

const recordsSelector = createSelector([(state: RootState) => state.moodTrackerDiary.diary], (diary = {}) =>
  Object.values(diary).flatMap((month) => Object.values(month).flat()),
);

/** Counts what has been loaded or saved in this run of the app, not all that the user has ever recorded. */
export const moodTrackerCounterSelector =
  ({ excludingOnboardingEntry = false } = {}) =>
  (state: RootState): number => {
    const leftOut = excludingOnboardingEntry && state.moodTrackerDiary.onboardingTrack ? 1 : 0;
    return Math.max(0, recordsSelector(state).length - leftOut);
  };

export const moodTrackerLatestRecordSelector = createSelector([recordsSelector], (records) =>
  records.reduce<MoodRecord | undefined>(
    (latest, record) => (!latest || Date.parse(record.createdDate) > Date.parse(latest.createdDate) ? record : latest),
    undefined,
  ),
);
