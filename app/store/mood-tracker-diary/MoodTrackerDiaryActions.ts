import { actionTypes } from 'app/store/actionTypes';

export const MoodTrackerDiaryActions = actionTypes([
  'GET_MOODTRACKER_DIARY_REQUEST',
  'GET_MOODTRACKER_DIARY_SUCCESS',
  'GET_MOODTRACKER_DIARY_FAILURE',
  'ADD_MOODTRACKER',
  'RESET_MOODTRACKER_DIARY',
  'SET_DONE_ONBOARDING_TRACK',
  'SET_RECOMMENDATION_DATA',
]);
