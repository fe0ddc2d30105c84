import type { ComponentType } from 'react';
import type { WelcomeStep } from './WelcomeSteps';
import type { FlowName } from './WOnboardingFlows';

export type StepScreens = Partial<Record<WelcomeStep, ComponentType>>;

/** A few steps that belong together and are finished, or skipped, as one. */
export interface WelcomeFlow {
  name: FlowName;
  steps: WelcomeStep[];
  total: number;
  initialStep: WelcomeStep;
  next: FlowName | null;
  screens: StepScreens;
  active: boolean;
  /** Remote configuration must allow it as well. */
  skippable: boolean;
  /** "dark" is drawn on the brand colour. */
  themeColor?: 'dark';
}

/** In the order in which they run. */
export type WelcomeFlows = Partial<Record<FlowName, WelcomeFlow>>;
