import { actionTypes } from 'app/store/actionTypes';

export const WelcomeActions = actionTypes(
  [
    'SET_IS_LOGGED',
    'SET_WELCOME_READY',
    'SET_NOT_IN_WELCOME_FLOW',
    'SET_IN_WELCOME_FLOW',
    'SET_WELCOME_HISTORY',
    'SET_WELCOME_FINISHED',
    'SET_COMPLETED_STEP',
    'CLEAN_WELCOME_ONBOARDING',
    'SET_PRESENTATION_SEEN',
  ],
  'WelcomeActions::',
);
