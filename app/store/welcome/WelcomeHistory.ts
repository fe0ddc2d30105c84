import type { Subscription } from 'app/services/account/Subscription';

/** How far the sign-up has come, so that it can go on after a restart. Steps may add values of their own. */
export interface WelcomeHistory {
  selectedFlow?: string;
  completedFlows?: string[];
  completedSteps?: string[];
  totalCompleted?: number;
  currentStep?: string;
  /** The company plan whose activation is under way. */
  subscription?: Subscription;
  [stepValue: string]: unknown;
}
