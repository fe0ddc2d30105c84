import { actionTypes } from 'app/store/actionTypes';

export const AppStateActions = actionTypes(
  [
    'SET_APP_READY',
    'SET_FIRST_RUN',
    'SET_NOT_FIRST_RUN',
    'SET_CURRENT_VERSION',
    'SET_INSTALL_VERSION',
    'SET_FIRST_RUN_AFTER_UPDATE',
    'SET_SHOW_BADGE_DIARY_ANALYSIS',
    'SET_SEEN_BADGE_DIARY_ANALYSIS',
    'SET_IS_NEW_USER',
  ],
  'AppStateActions::',
);
