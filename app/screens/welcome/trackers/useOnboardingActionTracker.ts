import type { OnboardingTrackers } from './createOnboardingTrackers';
import { ProfileOnboardingFlowAT } from './ProfileOnboardingFlowAT';
import { WelcomeOnboardingFlowAT } from './WelcomeOnboardingFlowAT';

/** Returns the same table at every call, so effects may depend on it. */
export function useOnboardingActionTracker(flowContext = 'welcome'): OnboardingTrackers {
  return flowContext === 'profile' ? ProfileOnboardingFlowAT : WelcomeOnboardingFlowAT;
}
