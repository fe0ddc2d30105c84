/*
 * Checks where onboardingReducer leads in each direction with its default steps Sliders,
 * Segmentation and Done.
 */
import { OnboardingActionCreator } from './OnboardingActionCreator';
import { onboardingReducer } from './onboardingReducer';

// The rows take the first step, the last one, and Moodtracker, which the default list lacks.
test.each([
  ['Sliders', 'Sliders', 'Segmentation'],
  ['Done', 'Segmentation', 'Done'],
  ['Moodtracker', 'Sliders', 'Sliders'],
] as const)('from %s, back leads to %s and on to %s', (step, previous, next) => {
  const state = onboardingReducer(undefined, OnboardingActionCreator.setCurrentStep(step));
  expect(onboardingReducer(state, OnboardingActionCreator.gotoPreviousStep()).currentStep).toBe(previous);
  expect(onboardingReducer(state, OnboardingActionCreator.gotoNextStep()).currentStep).toBe(next);
});
