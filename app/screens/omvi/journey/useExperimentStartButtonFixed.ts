import type { EventParams } from 'app/analytics/ActionTrackerEvent';
import { useExperimentTracker } from 'app/analytics/experiments/useExperimentTracker';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { MyJourneyStartButtonABKeys } from 'app/config/tables/MyJourneyStartButtonABKeys';
import type { OmviResult } from 'app/services/omvi/OmviResult';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Whether the journey's button is pinned or inline. The experiment counts only people who have no journey yet. */
export function useExperimentStartButtonFixed(result: OmviResult | undefined, isResultLoading: boolean) {
  const { value: variant, loading } = useRemoteConfig(MyJourneyStartButtonABKeys.key, null, false);
  const experiment = useExperimentTracker('stp_start_old_vs_fixed');
  const hasStarted = useRef(false);
  const isDue = Boolean(result) && !loading && !isResultLoading && !result?.hasActiveJourney;

  const start = useEffectEvent(() => experiment.start());
  useEffect(() => {
    if (!isDue || hasStarted.current) return;
    hasStarted.current = true;
    start();
  }, [isDue]);

  return {
    variant,
    isFixedButtonVariant: variant === MyJourneyStartButtonABKeys.variants.A,
    isOldButtonVariant: variant === MyJourneyStartButtonABKeys.variants.control,
    completeExperimentStartFixed(params: EventParams = {}): void {
      if (hasStarted.current) experiment.complete(params);
    },
  };
}
