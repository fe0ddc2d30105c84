import type { Identifier } from 'app/services/Identifier';
import {
  type MatchmakingDynamicStep,
  type MatchmakingStepType,
  MatchmakingStepTypes,
} from 'app/services/matchmaking/MatchmakingDynamicStep';

export type Steps = readonly MatchmakingStepType[];

const { Reason, Importance, Preferences, Approaches, ApproachTypes } = MatchmakingStepTypes;

export const FIXED_STEPS: Steps = [Reason, Importance];
const SERVER_STEPS: Steps = [Preferences, Approaches, ApproachTypes];

/** The pages for these steps of the server. A step that this version of the app cannot draw is left out. */
export function typesOf(serverSteps: MatchmakingDynamicStep[]): Steps {
  return [...new Set(serverSteps.flatMap(({ id }) => SERVER_STEPS.filter((type) => type === id.toLowerCase())))];
}

export function findStep(serverSteps: MatchmakingDynamicStep[] | undefined, id: Identifier) {
  return serverSteps?.find((step) => step.id.toLowerCase() === String(id).toLowerCase());
}

export function calculateProgressSteps({ currentIndex, totalSteps }: { currentIndex: number; totalSteps?: number }) {
  return totalSteps ? ((currentIndex + 1) / totalSteps) * 100 : 100;
}
