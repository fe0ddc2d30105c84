import type { WelcomeFlow } from './WelcomeFlow';
import type { WelcomeStep } from './WelcomeSteps';
import type { FlowName } from './WOnboardingFlows';

function flow(
  name: FlowName,
  steps: [WelcomeStep, ...WelcomeStep[]],
  settings: Pick<WelcomeFlow, 'next' | 'skippable' | 'themeColor'>,
): WelcomeFlow {
  return { name, steps, total: steps.length, initialStep: steps[0], screens: {}, active: true, ...settings };
}

export const WelcomeDefaultConfig: Record<FlowName, WelcomeFlow> = {
  signUp: flow('signUp', ['fiscalId', 'name', 'email', 'password'], { next: 'b2bActivation', skippable: false }),
  b2bActivation: flow('b2bActivation', ['activationCode', 'validationCode'], { next: 'phone', skippable: false }),
  phone: flow('phone', ['phoneNumber', 'phoneValidationCode'], { next: 'personalData', skippable: true }),
  personalData: flow('personalData', ['gender', 'birthdate'], { next: 'reasonsProfessional', skippable: true }),
  reasonsProfessional: flow('reasonsProfessional', ['reasons'], {
    next: null,
    skippable: true,
    themeColor: 'dark',
  }),
};
