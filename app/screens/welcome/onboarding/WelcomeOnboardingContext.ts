import { createContext } from 'react';
import type { WelcomeFlowValue } from './machine/useWelcomeFlow';
import type { StepArguments } from './StepArguments';
import type { FlowSteps } from './useFlowSteps';

export interface WelcomeOnboardingValue
  extends StepArguments,
    FlowSteps,
    Pick<WelcomeFlowValue, 'subscription' | 'currentIndex' | 'currentStep' | 'progress' | 'setState'> {
  goToPreviousScreen: () => void;
  isBottomSheetOpen: boolean;
  canSkipFlow: boolean;
  /** Skips the current flow. */
  completeItLater: () => void;
}

export const WelcomeOnboardingContext = createContext<WelcomeOnboardingValue | undefined>(undefined);
