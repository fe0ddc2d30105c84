/*
 * Holds the list of steps and the current one, and moves between neighbours in the list with a
 * fallback at both ends.
 */
import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import type { OnboardingActionCreator } from './OnboardingActionCreator';
import { OnboardingActions } from './OnboardingActions';
import { type OnboardingStep, OnboardingSteps } from './OnboardingSteps';

export interface OnboardingState {
  currentStep?: OnboardingStep;
  steps: OnboardingStep[];
}

const initialState: OnboardingState = {
  currentStep: OnboardingSteps.Sliders,
  steps: [OnboardingSteps.Sliders, OnboardingSteps.Segmentation, OnboardingSteps.Done],
};

/**
 * An absent or unlisted current step counts as position -1. With the default list, Moodtracker
 * therefore goes on to steps[0], Sliders; going back asks for steps[-2], which is undefined, and
 * the caller puts in its fallback.
 */
const neighbour = ({ steps, currentStep }: OnboardingState, distance: 1 | -1) =>
  steps[(currentStep ? steps.indexOf(currentStep) : -1) + distance];

export const onboardingReducer = createReducer<OnboardingState, ActionOf<typeof OnboardingActionCreator>>(
  initialState,
  {
    [OnboardingActions.SET_STEPS]: (state, { payload }) => ({ ...state, ...payload }),
    [OnboardingActions.SET_CURRENT_STEP]: (state, { payload }) => ({ ...state, ...payload }),
    // Past the end it stays at Done: from index 2 of the default list, steps[3] is undefined.
    [OnboardingActions.GO_TO_NEXT_STEP]: (state) => ({
      ...state,
      currentStep: neighbour(state, 1) || OnboardingSteps.Done,
    }),
    [OnboardingActions.GO_TO_PREVIOUS_STEP]: (state) => ({
      ...state,
      currentStep: neighbour(state, -1) || state.steps[0],
    }),
    [OnboardingActions.SET_DONE]: (state) => ({ ...state, currentStep: OnboardingSteps.Done }),
    // The list survives a reset, so steps given by SET_STEPS still decide where onboarding begins.
    [OnboardingActions.RESET]: (state) => ({ ...state, currentStep: state.steps[0] }),
  },
);
