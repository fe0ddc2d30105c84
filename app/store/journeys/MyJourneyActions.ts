import { actionTypes } from 'app/store/actionTypes';

export const MyJourneyActions = actionTypes(
  [
    'REQUEST_JOURNEY',
    'SUCCESS_REQUEST_JOURNEY',
    'FAILURE_REQUEST_JOURNEY',
    'REFRESHING_JOURNEY',
    'SUCCESS_REFRESHING_JOURNEY',
    'FAILURE_REFRESHING_JOURNEY',
    'UPDATE_COMPLETION_DIMENSIONS',
    'SET_DIMENSION_UNLOCKED',
    'CAN_ANSWER_COORDINATED_CARE_JOURNEY',
    'CLEAN_DATA_RESULT',
    'RESET',
  ],
  'MyJourneyActions::',
);
