/*
 * Onboarding counts as done while the current step is Done, whichever action led there.
 */
import type { RootState } from 'app/store/RootState';
import { OnboardingSteps } from './OnboardingSteps';

export const isOnboardingDoneSelector = (state: RootState) => state.onboarding.currentStep === OnboardingSteps.Done;
