import type { WelcomeFlows } from './WelcomeFlow';
import type { FlowName } from './WOnboardingFlows';

export function changeActiveWelcomeFlow({
  flows,
  name,
  active,
}: {
  flows: WelcomeFlows;
  name: FlowName;
  active: boolean;
}): WelcomeFlows {
  const flow = flows[name];
  return flow ? { ...flows, [name]: { ...flow, active } } : flows;
}
