import {
  PostOnboardingFlowNames as Flows,
  type PostOnboardingData,
} from 'app/services/post-onboarding/PostOnboardingResource';

const defaultStepsConfig = ['welcome', 'question', 'code', 'benefit', 'terms', 'plan', 'goals', 'reasons'] as const;
const b2bWithSurveysStepsConfig = ['welcome', 'question', 'code', 'benefit', 'terms', 'triage'] as const;
const b2bUpdateAcceptTermsConfig = ['updateTerms'] as const;

export type PostOnboardingStep = ReturnType<typeof getPostOnboardingConfig>[number];

export const endsInTriage = (data?: PostOnboardingData) =>
  data?.flowName === Flows.B2bCoordinatedCare || Boolean(data?.populationMapping?.shouldDisplay);

function getPostOnboardingConfig(data: PostOnboardingData) {
  if (endsInTriage(data)) return b2bWithSurveysStepsConfig;
  const hasNewTerms =
    data.flowName === Flows.B2b && data.shouldDisplay && data.activeB2bSubscriptionWithPendentTermAccept;
  return hasNewTerms ? b2bUpdateAcceptTermsConfig : defaultStepsConfig;
}

function applies(step: PostOnboardingStep, data: PostOnboardingData): boolean {
  if (step === 'question' || step === 'code') return data.flowName === Flows.B2c;
  if (step === 'benefit') return Boolean(data.validationField && data.subscriptionId);
  if (step === 'terms') return Boolean(data.acceptanceTermsText && data.subscriptionId);
  return true;
}

/** The steps that this person has to take, from `openIn` on if that is one of them. */
export function stepsOf(data: PostOnboardingData, openIn?: string): PostOnboardingStep[] {
  const steps = [...getPostOnboardingConfig(data)].filter((step) => applies(step, data));
  return steps.slice(Math.max(0, (steps as unknown[]).indexOf(openIn)));
}

/** The code is asked for right after the question, and only of those who say that they have one. */
export function withCodeStep(steps: readonly PostOnboardingStep[], hasCode: boolean): PostOnboardingStep[] {
  return steps
    .filter((step) => step !== 'code')
    .flatMap((step) => (step === 'question' && hasCode ? [step, 'code'] : step));
}
