import type { StepArguments } from 'app/screens/welcome/onboarding/StepArguments';
import { useWelcomeContext } from 'app/screens/welcome/onboarding/useWelcomeContext';
import { useOnboardingActionTracker } from 'app/screens/welcome/trackers/useOnboardingActionTracker';
import { useState } from 'react';
import { reasonsOutcome } from './reasonsOutcome';

/** Asks what the person would like to talk about, and ends the run on the search for that. */
export function useReasonsProfessionalStep(step: StepArguments) {
  const { isLoading, finishWelcomeOnboarding } = useWelcomeContext();
  const tracker = useOnboardingActionTracker(step.flowContext);
  const [reasons, setReasons] = useState<string[]>([]);

  function onSelected(id: string) {
    setReasons((chosen) => (chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id]));
  }

  function onSubmitReasons() {
    const outcome = reasonsOutcome(reasons);
    if (outcome.reasons.length > 0) tracker.reasonsProfessional({ reasons: outcome.reasons });
    else tracker.skipReasonsProfessional();
    if (outcome.destination) finishWelcomeOnboarding(outcome.destination);
    else step.goToNextFlow();
  }

  return { ...step, reasons, onSelected, onSubmitReasons, isLoading };
}
