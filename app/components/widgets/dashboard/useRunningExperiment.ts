import { useExperimentTracker } from 'app/analytics/experiments/useExperimentTracker';
import { useEffect, useEffectEvent } from 'react';

/** Starts an experiment when the widget mounts, and gives the function that completes it. */
export function useRunningExperiment(name: string): () => void {
  const experiment = useExperimentTracker(name);
  const start = useEffectEvent(() => experiment.start());
  useEffect(() => void start(), []);
  return () => experiment.complete();
}
