export interface StepFlow<Step> {
  steps: readonly Step[];
  index: number;
}

export type StepFlowAction<Step> =
  /** A new list, from its first step. */
  | { type: 'start'; steps: readonly Step[] }
  /** A new list, staying on the current step; if that is gone, on the one that took its place. */
  | { type: 'setSteps'; steps: readonly Step[] }
  /** Makes `step` the one after the current, in place of all that followed, and moves to it. */
  | { type: 'push'; step: Step }
  | { type: 'goTo'; step: Step }
  | { type: 'next' }
  | { type: 'back' };

/** List and position change together, so that the position never points past the list. */
export function stepFlowReducer<Step>(flow: StepFlow<Step>, action: StepFlowAction<Step>): StepFlow<Step> {
  const { steps, index } = flow;
  switch (action.type) {
    case 'start':
      return at(action.steps, 0);
    case 'setSteps': {
      const current = steps[index];
      const place = current === undefined ? 0 : action.steps.indexOf(current);
      return at(action.steps, place < 0 ? index : place);
    }
    case 'push':
      return at([...steps.slice(0, index + 1), action.step], index + 1);
    case 'goTo':
      return steps.includes(action.step) ? at(steps, steps.indexOf(action.step)) : flow;
    case 'next':
      return at(steps, index + 1);
    case 'back':
      return at(steps, index - 1);
  }
}

function at<Step>(steps: readonly Step[], wanted: number): StepFlow<Step> {
  return { steps, index: Math.max(0, Math.min(wanted, steps.length - 1)) };
}
