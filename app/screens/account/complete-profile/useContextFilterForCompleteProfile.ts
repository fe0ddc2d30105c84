import { useCompleteProfile } from 'app/components/auth/useCompleteProfile';
import type { FlowContextFilter } from 'app/screens/welcome/onboarding/flows/WelcomeConfig';
import { useState } from 'react';
import { keepMissingProfileSteps } from './keepMissingProfileSteps';

/** One filter for good, from the profile as it was at first: what a step saves must not take its page away. */
export function useContextFilterForCompleteProfile(): FlowContextFilter {
  const facts = useCompleteProfile();
  const [filter] = useState<FlowContextFilter>(
    (): FlowContextFilter => (config) => keepMissingProfileSteps(config, facts),
  );
  return filter;
}
