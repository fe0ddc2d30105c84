import type { MatchmakingStepType } from 'app/services/matchmaking/MatchmakingDynamicStep';
import { createContext, use } from 'react';
import type { Steps } from './formSteps';

/** Gives the form's new steps, or nothing to stay on the present page. */
export type StepsChange = (steps: Steps, signal: AbortSignal) => Steps | undefined | Promise<Steps | undefined>;

interface IStepsController {
  /** A change of the steps, or the move after it, is under way. */
  isMoving: boolean;
  /** After the last step this finishes the form. */
  goToNextStep: (from: MatchmakingStepType) => void;
  changeStepsAndGoOn: (from: MatchmakingStepType, change: StepsChange) => void;
}

export const StepsController = createContext<IStepsController | undefined>(undefined);

/** How a step moves the form. Going back is up to the form alone. */
export function useStepsController(): IStepsController {
  const controller = use(StepsController);
  if (!controller) throw new Error('useStepsController should be used inside the matchmaking form');
  return controller;
}
