import { buildInitialConfigWelcomeFlow } from 'app/screens/welcome/onboarding/flows/buildInitialConfigWelcomeFlow';
import { changeActiveWelcomeFlow } from 'app/screens/welcome/onboarding/flows/changeActiveWelcomeFlow';
import { formatOnboardingConfig } from 'app/screens/welcome/onboarding/flows/formatOnboardingConfig';
import type { FlowContextFilter, FormattedWelcomeConfig } from 'app/screens/welcome/onboarding/flows/WelcomeConfig';
import { WelcomeDefaultConfig } from 'app/screens/welcome/onboarding/flows/WelcomeDefaultConfig';
import { WOnboardingFlows } from 'app/screens/welcome/onboarding/flows/WOnboardingFlows';
import type { WelcomeHistory } from 'app/store/welcome/WelcomeHistory';

interface IRunSettings {
  asksForReasons: boolean;
  history?: WelcomeHistory;
  filter?: FlowContextFilter;
}

/** The pages of a fresh run, or those that an interrupted one has left. */
export function planRun({ asksForReasons, history, filter }: IRunSettings): FormattedWelcomeConfig {
  const name = WOnboardingFlows.ReasonsProfessional;
  const flows = changeActiveWelcomeFlow({ flows: WelcomeDefaultConfig, name, active: asksForReasons });
  const { completedFlows, completedSteps } = history ?? {};
  return formatOnboardingConfig(
    { ...buildInitialConfigWelcomeFlow({ flows }), completedFlows, completedSteps },
    filter,
  );
}
