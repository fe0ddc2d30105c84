import { useLatest } from 'app/hooks/useLatest';
import { useState } from 'react';
import { type StepFlow, type StepFlowAction, stepFlowReducer } from './stepFlowReducer';

interface StepFlowOptions<Step> {
  /** The first step when absent, or when the list lacks it. */
  startsOn?: Step;
  /** Called by `next` on the last step. */
  onFinish?: () => void;
  /** Called by `back` on the first step. */
  onLeave?: () => void;
}

/**
 * The steps of a flow and the place in them, for a `Pager`. The operations keep their identity and work on the newest
 * list: a press may change the list and move on at once, or from a timer.
 */
export function useStepFlow<Step extends string>(
  initialSteps: readonly Step[],
  { startsOn, ...ends }: StepFlowOptions<Step> = {},
) {
  const latestEnds = useLatest(ends);
  const [flow, setFlow] = useState<StepFlow<Step>>({
    steps: initialSteps,
    index: startsOn ? Math.max(0, initialSteps.indexOf(startsOn)) : 0,
  });

  const [operations] = useState(() => {
    const newest = { flow };
    function dispatch(action: StepFlowAction<Step>) {
      newest.flow = stepFlowReducer(newest.flow, action);
      setFlow(newest.flow);
    }

    return {
      start: (steps: readonly Step[]) => dispatch({ type: 'start', steps }),
      setSteps: (change: (steps: readonly Step[]) => readonly Step[]) =>
        dispatch({ type: 'setSteps', steps: change(newest.flow.steps) }),
      push: (step: Step) => dispatch({ type: 'push', step }),
      goTo: (step: Step) => dispatch({ type: 'goTo', step }),

      /** Does nothing once the flow has left the step `from`: a double press or a late timer skips no step. */
      next(from: Step) {
        const { steps, index } = newest.flow;
        if (steps[index] !== from) return;
        if (index < steps.length - 1) dispatch({ type: 'next' });
        else latestEnds.current.onFinish?.();
      },

      back() {
        if (newest.flow.index > 0) dispatch({ type: 'back' });
        else latestEnds.current.onLeave?.();
      },
    };
  });

  return { ...flow, step: flow.steps[flow.index], ...operations };
}
