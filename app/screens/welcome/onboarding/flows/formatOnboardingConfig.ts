import { activeFlows } from './activeFlows';
import type { FlowContextFilter, FormattedWelcomeConfig, WelcomeConfig, WelcomeProgress } from './WelcomeConfig';
import type { WelcomeFlow } from './WelcomeFlow';

/** Works out the pages of a run from what has been done already. */
export function formatOnboardingConfig(
  state: WelcomeConfig & Partial<WelcomeProgress>,
  filter?: FlowContextFilter,
): FormattedWelcomeConfig {
  const { completedFlows = [], completedSteps = [], backBlockedSteps } = state;
  const flows = activeFlows(state.flows);
  const done = flows.filter(({ name }) => completedFlows.includes(name));
  const pending = flows.filter((flow) => !done.includes(flow));
  const stepsLeft = (flow: WelcomeFlow) => flow.steps.filter((step) => !completedSteps.includes(step));

  const currentFlow = pending.at(0);
  const currentStep = currentFlow && (stepsLeft(currentFlow).at(0) ?? currentFlow.initialStep);
  const steps = pending.flatMap(stepsLeft);
  const isMidFlow = currentStep && currentStep !== currentFlow?.initialStep;

  const formatted: FormattedWelcomeConfig = {
    ...state,
    completedFlows,
    completedSteps,
    steps,
    screens: pending.flatMap((flow) => stepsLeft(flow).map((step) => flow.screens[step])),
    currentFlow,
    selectedFlow: currentFlow?.name,
    currentStep,
    currentIndex: currentStep ? steps.indexOf(currentStep) : -1,
    totalCompleted: completedSteps.length || done.reduce((sum, { total }) => sum + total, 0),
    backBlockedSteps: isMidFlow ? [...backBlockedSteps, currentStep] : backBlockedSteps,
  };
  return filter?.(formatted) ?? formatted;
}
