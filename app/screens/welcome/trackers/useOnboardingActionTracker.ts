import type { OnboardingTrackers } from './createOnboardingTrackers';
import { ProfileOnboardingFlowAT } from './ProfileOnboardingFlowAT';
import { WelcomeOnboardingFlowAT } from './WelcomeOnboardingFlowAT';

/** The same table at every call. */
export function useOnboardingActionTracker(flowContext = 'welcome'): OnboardingTrackers {
  return flowContext === 'profile' ? ProfileOnboardingFlowAT : WelcomeOnboardingFlowAT;
}
