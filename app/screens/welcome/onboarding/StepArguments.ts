import type { WelcomeStep } from './flows/WelcomeSteps';
import type { FlowContext } from './machine/WelcomeFlowState';

/** What the hook of every flow is given. It answers these together with its own fields. */
export interface StepArguments {
  flowContext: FlowContext;
  /** The pages stand, so their inputs can take the focus. */
  isReady: boolean;
  /** Slides to a step. One that this run does not hold is ignored. */
  goToScreen: (step?: WelcomeStep, onArrived?: () => void) => void;
  /** Slides to the page after a step: the current one unless another is given. */
  goToNextScreen: (step?: WelcomeStep, onArrived?: () => void) => void;
  /** Ends the flow that was current in the render it comes from. A second call, early or late, does nothing. */
  goToNextFlow: (skipped?: boolean) => void;
  openBottomSheet: () => void;
  closeBottomSheet: () => void;
}
