import { stepScreens } from 'app/screens/welcome/onboarding/stepScreens';
import { activeFlows } from './activeFlows';
import type { WelcomeConfig } from './WelcomeConfig';
import { WelcomeDefaultConfig } from './WelcomeDefaultConfig';
import type { WelcomeFlow, WelcomeFlows } from './WelcomeFlow';
import { WelcomeSteps } from './WelcomeSteps';
import { WOnboardingFlows } from './WOnboardingFlows';

function withScreens(flow: WelcomeFlow): WelcomeFlow {
  return { ...flow, screens: Object.fromEntries(flow.steps.map((step) => [step, stepScreens[step]])) };
}

const calculateTotalSteps = (flows: WelcomeFlows) => activeFlows(flows).reduce((sum, { total }) => sum + total, 0);

const calculateTotalFlows = (flows: WelcomeFlows) => activeFlows(flows).length;

export function buildInitialConfigWelcomeFlow(config: Partial<WelcomeConfig> = {}): WelcomeConfig {
  const given = Object.values(config.flows ?? WelcomeDefaultConfig);
  const flows: WelcomeFlows = Object.fromEntries(given.map((flow) => [flow.name, withScreens(flow)]));
  return {
    initial: WOnboardingFlows.SignUp,
    last: WOnboardingFlows.ReasonsProfessional,
    // The first step of every flow after the sign-up: what came before it has been saved.
    backBlockedSteps: [
      WelcomeSteps.PhoneNumber,
      WelcomeSteps.ActivationCode,
      WelcomeSteps.Gender,
      WelcomeSteps.Reasons,
    ],
    ...config,
    flows,
    totalSteps: calculateTotalSteps(flows),
    totalFlows: calculateTotalFlows(flows),
  };
}
