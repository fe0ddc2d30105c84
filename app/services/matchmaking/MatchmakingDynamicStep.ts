import type { Identifier } from 'app/services/Identifier';
import type { MatchmakingChoice } from './MatchmakingCategoriesData';
import type { MatchmakingIcon } from './MatchmakingReasonsData';

/** The server writes these in upper case. */
export const MatchmakingStepTypes = {
  Reason: 'reason',
  Importance: 'importance',
  Preferences: 'preferences',
  Approaches: 'approaches',
  ApproachTypes: 'approach_types',
} as const;

export type MatchmakingStepType = (typeof MatchmakingStepTypes)[keyof typeof MatchmakingStepTypes];

export interface MatchmakingStepOption extends MatchmakingChoice {
  icon?: MatchmakingIcon;
  /** The inner step that this approach opens. */
  nextStep?: Identifier;
}

export interface MatchmakingPreferenceCategory extends MatchmakingChoice {
  minSelected?: number;
  options?: MatchmakingChoice[];
}

/** A step that the server adds to the form. */
export interface MatchmakingDynamicStep {
  id: string;
  title?: string;
  subTitle?: string;
  skipTitle?: string;
  options?: (MatchmakingStepOption & MatchmakingPreferenceCategory)[];
  innerSteps?: MatchmakingDynamicStep[];
  minSelected?: number;
  maxSelected?: number;
}
