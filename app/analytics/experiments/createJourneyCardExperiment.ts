import type { EventParams } from 'app/analytics/ActionTrackerEvent';
import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { CreateJourneyCardABKeys } from 'app/config/tables/CreateJourneyCardABKeys';
import { useEffect, useEffectEvent } from 'react';
import { useExperimentTracker } from './useExperimentTracker';

const EXPERIMENT = 'stp_card_create_journey';

/** Whether the home shows its invitation to create a journey. Both answers count as a start. */
export function useExperimentCreateJourneyCardStart(): boolean {
  const { value, loading } = useRemoteConfig(CreateJourneyCardABKeys.key, null, false);
  const experiment = useExperimentTracker(EXPERIMENT);
  const start = useEffectEvent(() => experiment.start());

  useEffect(() => {
    if (!loading) start();
  }, [loading]);

  return value === CreateJourneyCardABKeys.variants.A;
}

/** Only a journey whose flow began at that card counts. */
export function useExperimentCreateJourneyCardEnd(trackerParams?: { from?: unknown; widget?: unknown }) {
  const experiment = useExperimentTracker(EXPERIMENT);
  const beganAtCard = trackerParams?.from === FROM_TYPE.DashboardCard && trackerParams.widget === 'create-journey';
  return {
    completeExperimentCreateJourneyCard(params: EventParams = {}): void {
      if (beganAtCard) experiment.complete(params);
    },
  };
}
