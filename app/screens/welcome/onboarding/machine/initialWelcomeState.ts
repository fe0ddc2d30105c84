import { buildInitialConfigWelcomeFlow } from 'app/screens/welcome/onboarding/flows/buildInitialConfigWelcomeFlow';
import type { WelcomeFlowState } from './WelcomeFlowState';

export const initialWelcomeState: WelcomeFlowState = {
  ...buildInitialConfigWelcomeFlow(),
  isReady: false,
  isLoading: false,
  isFinished: false,
  error: false,
  totalCompleted: 0,
  totalSkipped: 0,
  currentIndex: 0,
  completedFlows: [],
  completedSteps: [],
  steps: [],
  screens: [],
};
