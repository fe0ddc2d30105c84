import type { ComponentType } from 'react';
import type { WelcomeFlow, WelcomeFlows } from './WelcomeFlow';
import type { WelcomeStep } from './WelcomeSteps';
import type { FlowName } from './WOnboardingFlows';

export interface WelcomeConfig {
  flows: WelcomeFlows;
  initial?: FlowName;
  last?: FlowName;
  /** Steps from which there is no way back. */
  backBlockedSteps: WelcomeStep[];
  totalSteps: number;
  totalFlows: number;
}

/** Plain texts: they may have been stored by another version of the app. */
export interface WelcomeProgress {
  completedFlows: string[];
  completedSteps: string[];
}

/** Where a run starts. Without a current flow nothing is left to ask. */
export interface FormattedWelcomeConfig extends WelcomeConfig, WelcomeProgress {
  /** The pages of this run: steps that were done before it began are not among them. */
  steps: WelcomeStep[];
  screens: (ComponentType | undefined)[];
  /** The flow to go on with. It changes as a flow ends; `currentFlow` follows once the next page has arrived. */
  selectedFlow?: FlowName;
  currentFlow?: WelcomeFlow;
  currentStep?: WelcomeStep;
  currentIndex: number;
  totalCompleted: number;
}

export type FlowContextFilter = (config: FormattedWelcomeConfig) => FormattedWelcomeConfig | undefined;
