import type { FormattedWelcomeConfig } from 'app/screens/welcome/onboarding/flows/WelcomeConfig';
import type { WelcomeFlow } from 'app/screens/welcome/onboarding/flows/WelcomeFlow';

/** How far the run has come once `flow` has ended, finished or skipped alike. Nothing when no active flow follows. */
export function progressAfterFlow(state: FormattedWelcomeConfig, flow: WelcomeFlow) {
  const next = flow.next && state.flows[flow.next];
  if (!next?.active) return undefined;

  // A person who completes their profile may go back and finish a flow twice: the sets count it once.
  const completedSteps = [...new Set([...state.completedSteps, ...flow.steps])];
  return {
    completedSteps,
    completedFlows: [...new Set([...state.completedFlows, flow.name])],
    totalCompleted: completedSteps.length,
    selectedFlow: next.name,
    currentStep: next.initialStep,
  };
}
