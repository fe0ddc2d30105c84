import type { WelcomeFlow } from './WelcomeFlow';
import { WOnboardingFlows } from './WOnboardingFlows';

/** The phone has a remote switch of its own; one more governs every other skippable flow. */
export function canSkipFlow(flow: WelcomeFlow | undefined, switches: { phone: unknown; others: unknown }): boolean {
  if (!flow?.skippable) return false;
  return (flow.name === WOnboardingFlows.Phone ? switches.phone : switches.others) === 'always';
}
