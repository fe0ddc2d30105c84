import type { PostOnboardingData } from 'app/services/post-onboarding/PostOnboardingResource';
import { endsInTriage, type PostOnboardingStep } from './stepsOf';

const BINDING_STEPS: readonly PostOnboardingStep[] = ['benefit', 'terms', 'updateTerms'];
const STEPS_WITH_WAY_BACK: readonly PostOnboardingStep[] = ['goals', 'reasons'];

interface IPosition {
  data?: PostOnboardingData;
  step?: PostOnboardingStep;
  /** The way on has failed. Nobody may be kept from a session or from urgent care by that. */
  isStuck?: boolean;
}

export function navBarButtonsOf({ data, step, isStuck = false }: IPosition) {
  if (endsInTriage(data)) return { showBackButton: false, showCloseButton: isStuck };
  if (!step) return { showBackButton: true, showCloseButton: true };
  return {
    showBackButton: STEPS_WITH_WAY_BACK.includes(step),
    showCloseButton: isStuck || !BINDING_STEPS.includes(step),
  };
}
