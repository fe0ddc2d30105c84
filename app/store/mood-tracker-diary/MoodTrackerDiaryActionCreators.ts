import type { MoodDiaryDay, MoodRecord } from 'app/services/mood-tracker/MoodRecord';
import type { MoodRecommendation } from './MoodRecommendation';
import { MoodTrackerDiaryActions } from './MoodTrackerDiaryActions';

export const MoodTrackerDiaryActionCreators = {
  start: () => ({ type: MoodTrackerDiaryActions.GET_MOODTRACKER_DIARY_REQUEST }),
  success: ({ entriesByDay }: { entriesByDay: MoodDiaryDay[] }) => ({
    type: MoodTrackerDiaryActions.GET_MOODTRACKER_DIARY_SUCCESS,
    payload: { diary: entriesByDay },
  }),
  failure: (error: unknown) => ({ type: MoodTrackerDiaryActions.GET_MOODTRACKER_DIARY_FAILURE, payload: { error } }),
  add: (entry: MoodRecord) => ({ type: MoodTrackerDiaryActions.ADD_MOODTRACKER, payload: { entry } }),
  resetDiary: () => ({ type: MoodTrackerDiaryActions.RESET_MOODTRACKER_DIARY }),
  setOnboardingTrack: (payload: unknown) => ({ type: MoodTrackerDiaryActions.SET_DONE_ONBOARDING_TRACK, payload }),
  setRecommendationData: (payload?: MoodRecommendation) => ({
    type: MoodTrackerDiaryActions.SET_RECOMMENDATION_DATA,
    payload,
  }),
};
