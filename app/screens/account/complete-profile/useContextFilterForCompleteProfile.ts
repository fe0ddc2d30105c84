import { useCompleteProfile } from 'app/components/auth/useCompleteProfile';
import type { FlowContextFilter } from 'app/screens/welcome/onboarding/flows/WelcomeConfig';
import { useState } from 'react';
import { keepMissingProfileSteps } from './keepMissingProfileSteps';

/** Filters by the profile as it was when the screen opened: a step must not lose its page on saving its answer. */
export function useContextFilterForCompleteProfile(): FlowContextFilter {
  const facts = useCompleteProfile();
  const [filter] = useState<FlowContextFilter>(
    (): FlowContextFilter => (config) => keepMissingProfileSteps(config, facts),
  );
  return filter;
}
