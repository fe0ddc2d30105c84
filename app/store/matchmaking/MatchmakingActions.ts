import { actionTypes } from 'app/store/actionTypes';

export const MatchmakingActions = actionTypes(
  [
    'PROFESSIONALS_DATA_REQUEST',
    'PROFESSIONALS_DATA_SUCCESS',
    'PROFESSIONALS_DATA_FAILURE',
    'SET_FORM_COMPLETE',
    'SET_FORM_EDIT',
    'UPDATE_FILTERS',
    'SET_REASONS',
    'RESET_FORM',
    'SET_SKIP',
    'SET_DYNAMIC_STEPS',
  ],
  'MatchmakingActions::',
);
