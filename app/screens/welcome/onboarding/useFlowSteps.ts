import { useB2bActivationStep } from './corporate/useB2bActivationStep';
import { usePersonalDataStep } from './personal-data/usePersonalDataStep';
import { usePhoneStep } from './phone/usePhoneStep';
import { useReasonsProfessionalStep } from './reasons/useReasonsProfessionalStep';
import type { StepArguments } from './StepArguments';
import { useSignUpStep } from './sign-up/useSignUpStep';

export type FlowSteps = ReturnType<typeof useFlowSteps>;

/** One hook for each flow. They live as long as the run, so what was typed outlasts the page it was typed into. */
export function useFlowSteps(step: StepArguments) {
  return {
    signUp: useSignUpStep(step),
    b2bActivation: useB2bActivationStep(step),
    phone: usePhoneStep(step),
    personalData: usePersonalDataStep(step),
    reasonsProfessional: useReasonsProfessionalStep(step),
  };
}
