import type { StepArguments } from './StepArguments';

export type FlowSteps = ReturnType<typeof useFlowSteps>;

/** One hook for each flow. They live as long as the run, so what was typed outlasts the page it was typed into. */
export function useFlowSteps(step: StepArguments) {
  return {};
}
