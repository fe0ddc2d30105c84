/*
 * Keeps the action types that tie OnboardingActionCreator to the handlers in onboardingReducer.
 */
import { actionTypes } from 'app/store/actionTypes';

export const OnboardingActions = actionTypes(
  ['SET_STEPS', 'SET_CURRENT_STEP', 'GO_TO_NEXT_STEP', 'GO_TO_PREVIOUS_STEP', 'SET_DONE', 'RESET'],
  'OnboardingActions::',
);
