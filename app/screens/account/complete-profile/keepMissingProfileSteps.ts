import type { FormattedWelcomeConfig } from 'app/screens/welcome/onboarding/flows/WelcomeConfig';
import type { WelcomeFlow } from 'app/screens/welcome/onboarding/flows/WelcomeFlow';
import type { WelcomeStep } from 'app/screens/welcome/onboarding/flows/WelcomeSteps';
import type { FlowName } from 'app/screens/welcome/onboarding/flows/WOnboardingFlows';

type ProfileFacts = Record<'hasName' | 'hasGender' | 'hasBirthdate' | 'hasPhoneNumber', boolean>;

/** The flows that may run, in this order, and for each step the fact that makes the step needless. */
const COMPLETE_PROFILE_FLOW_STEPS: [FlowName, Partial<Record<WelcomeStep, keyof ProfileFacts>>][] = [
  ['signUp', { name: 'hasName' }],
  ['personalData', { gender: 'hasGender', birthdate: 'hasBirthdate' }],
  ['phone', { phoneNumber: 'hasPhoneNumber', phoneValidationCode: 'hasPhoneNumber' }],
];

function narrowedTo(flow: WelcomeFlow | undefined, isMissing: (step: WelcomeStep) => boolean): WelcomeFlow[] {
  const steps = flow?.steps.filter(isMissing) ?? [];
  const [initialStep] = steps;
  if (!flow || !initialStep) return [];
  const screens = Object.fromEntries(steps.map((step) => [step, flow.screens[step]]));
  return [{ ...flow, steps, screens, initialStep, total: steps.length }];
}

/** Narrows the onboarding to the steps whose data the profile lacks. */
export function keepMissingProfileSteps(config: FormattedWelcomeConfig, facts: ProfileFacts): FormattedWelcomeConfig {
  const flows = COMPLETE_PROFILE_FLOW_STEPS.flatMap(([name, factOfStep]) =>
    narrowedTo(config.flows[name], (step) => factOfStep[step] !== undefined && !facts[factOfStep[step]]),
  ).map((flow, place, all) => ({ ...flow, next: all[place + 1]?.name ?? null }));
  const steps = flows.flatMap((flow) => flow.steps);
  const [first] = flows;

  return {
    ...config,
    flows: Object.fromEntries(flows.map((flow) => [flow.name, flow])),
    steps,
    screens: flows.flatMap((flow) => flow.steps.map((step) => flow.screens[step])),
    initial: first?.name,
    last: flows.at(-1)?.name,
    currentFlow: first,
    selectedFlow: first?.name,
    currentStep: first?.initialStep,
    totalFlows: flows.length,
    totalSteps: steps.length,
  };
}
