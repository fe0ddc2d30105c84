import { useContext } from 'react';
import { WelcomeOnboardingContext, type WelcomeOnboardingValue } from './WelcomeOnboardingContext';

/** For a step's page: what the hook of its flow holds, and the moves of the pager. */
export function useWelcomeOnboarding(): WelcomeOnboardingValue {
  const onboarding = useContext(WelcomeOnboardingContext);
  if (!onboarding) throw new Error('useWelcomeOnboarding works only inside WelcomeOnboardingProvider');
  return onboarding;
}
