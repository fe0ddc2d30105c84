import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { createOnboardingTrackers, type OnboardingTrackers } from './createOnboardingTrackers';

export const WelcomeOnboardingFlowAT: OnboardingTrackers = {
  ...createOnboardingTrackers(SCOPE_TYPE.Welcome),
  // A sign-up has no profile to update yet.
  updateProfile: () => {},
};
