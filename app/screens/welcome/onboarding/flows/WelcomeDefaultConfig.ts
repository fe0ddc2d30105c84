import type { WelcomeFlow } from './WelcomeFlow';
import {
  B2bActivationSteps,
  PersonalDataSteps,
  PhoneSteps,
  ReasonsProfessionalSteps,
  SignUpSteps,
  type WelcomeStep,
} from './WelcomeSteps';
import type { FlowName } from './WOnboardingFlows';

function flow(
  name: FlowName,
  stepTable: Record<string, WelcomeStep>,
  settings: Pick<WelcomeFlow, 'next' | 'skippable' | 'themeColor'>,
): WelcomeFlow {
  const steps = Object.values(stepTable);
  return { name, steps, total: steps.length, initialStep: steps[0], screens: {}, active: true, ...settings };
}

export const WelcomeDefaultConfig: Record<FlowName, WelcomeFlow> = {
  signUp: flow('signUp', SignUpSteps, { next: 'b2bActivation', skippable: false }),
  b2bActivation: flow('b2bActivation', B2bActivationSteps, { next: 'phone', skippable: false }),
  phone: flow('phone', PhoneSteps, { next: 'personalData', skippable: true }),
  personalData: flow('personalData', PersonalDataSteps, { next: 'reasonsProfessional', skippable: true }),
  reasonsProfessional: flow('reasonsProfessional', ReasonsProfessionalSteps, {
    next: null,
    skippable: true,
    themeColor: 'dark',
  }),
};
