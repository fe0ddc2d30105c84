import { actionTypes } from 'app/store/actionTypes';

export const SessionInsightsActions = actionTypes(
  [
    'FIND_LATEST_APPOINTMENT_DATA_REQUEST',
    'FIND_LATEST_APPOINTMENT_DATA_SUCCESS',
    'FIND_LATEST_APPOINTMENT_DATA_FAILURE',
    'SEND_PROFESSIONAL_RATING_REQUEST',
    'SEND_PROFESSIONAL_RATING_SUCCESS',
    'SEND_PROFESSIONAL_RATING_FAILURE',
    'SET_PROFESSIONAL_RATING',
  ],
  'SessionInsightsActions::',
);
