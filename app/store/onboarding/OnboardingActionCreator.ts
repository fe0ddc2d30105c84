/*
 * Builds the actions by which onboardingReducer moves through the steps.
 */
import { OnboardingActions } from './OnboardingActions';
import type { OnboardingStep } from './OnboardingSteps';

export const OnboardingActionCreator = {
  // The payload is a record with the state's own field name, because the reducer spreads it into
  // the state.
  setSteps: (steps: OnboardingStep[]) => ({ type: OnboardingActions.SET_STEPS, payload: { steps } }),
  setCurrentStep: (currentStep: OnboardingStep) => ({
    type: OnboardingActions.SET_CURRENT_STEP,
    payload: { currentStep },
  }),
  gotoNextStep: () => ({ type: OnboardingActions.GO_TO_NEXT_STEP }),
  gotoPreviousStep: () => ({ type: OnboardingActions.GO_TO_PREVIOUS_STEP }),
  setDone: () => ({ type: OnboardingActions.SET_DONE }),
  reset: () => ({ type: OnboardingActions.RESET }),
};
