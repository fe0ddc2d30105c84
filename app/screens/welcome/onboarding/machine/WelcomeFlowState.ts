import type { PostWelcomeDestination } from 'app/screens/welcome/generateRoutesPostWelcome';
import type { FormattedWelcomeConfig } from 'app/screens/welcome/onboarding/flows/WelcomeConfig';

/** "welcome" signs a new person up; "profile" asks somebody who is signed in for what their profile lacks. */
export type FlowContext = 'welcome' | 'profile';

export interface OnboardingTerms {
  title: string;
  /** Markdown. */
  text: string;
  hideConfirmButton?: boolean;
  hideCloseButton?: boolean;
}

export interface WelcomeFlowState extends FormattedWelcomeConfig {
  /** The run has started. */
  isReady: boolean;
  isLoading: boolean;
  error: boolean;
  isFinished: boolean;
  /** True a moment after the run has finished, when it is time to leave. */
  isCompleted?: boolean;
  /** How many flows were left for later. */
  totalSkipped: number;
  terms?: OnboardingTerms | null;
  /** Where the last step wants the app to open. */
  postNavigation?: PostWelcomeDestination;
}
