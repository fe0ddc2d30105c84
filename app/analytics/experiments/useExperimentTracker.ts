import type { EventParams } from 'app/analytics/ActionTrackerEvent';
import { useEventPublisher } from 'app/analytics/useEventPublisher';

/** The events wait for the remote configuration, which decides the variant that they are counted under. */
export function useExperimentTracker(name: string) {
  const { publish } = useEventPublisher(true);
  return {
    start: (params?: EventParams) => publish(`exp_${name}_start`, params),
    complete: (params?: EventParams) => publish(`exp_${name}_end`, params),
  };
}
