import type { WelcomeStep } from './flows/WelcomeSteps';
import type { FlowContext } from './machine/WelcomeFlowState';

/** What the hook of every flow is given. The hook returns all of it, together with its own fields. */
export interface StepArguments {
  flowContext: FlowContext;
  /** The pages are drawn, so their inputs can take the focus. */
  isReady: boolean;
  /** Slides to a step. A step that this run does not have is ignored. */
  goToScreen: (step?: WelcomeStep, onArrived?: () => void) => void;
  /** Slides to the page after a step: the current one unless another is given. */
  goToNextScreen: (step?: WelcomeStep, onArrived?: () => void) => void;
  /** Ends the flow that was current when this function was made. A second call does nothing, however late it comes. */
  goToNextFlow: (skipped?: boolean) => void;
  openBottomSheet: () => void;
  closeBottomSheet: () => void;
}
