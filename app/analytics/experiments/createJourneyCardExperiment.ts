import type { EventParams } from 'app/analytics/ActionTrackerEvent';
import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { CreateJourneyCardABKeys } from 'app/config/tables/CreateJourneyCardABKeys';
import { useEffect, useEffectEvent } from 'react';
import { useExperimentTracker } from './useExperimentTracker';

const EXPERIMENT = 'stp_card_create_journey';

/** Whether the home shows its invitation to create a journey. Either way the person has started the experiment. */
export function useExperimentCreateJourneyCardStart(): boolean {
  const { value, loading } = useRemoteConfig(CreateJourneyCardABKeys.key, null, false);
  const experiment = useExperimentTracker(EXPERIMENT);
  const start = useEffectEvent(() => experiment.start());

  useEffect(() => {
    if (!loading) start();
  }, [loading]);

  return value === CreateJourneyCardABKeys.variants.A;
}

/** Reports the experiment's end, but only for a journey whose flow began at the home's invitation. */
export function useExperimentCreateJourneyCardEnd(trackerParams?: { from?: unknown; widget?: unknown }) {
  const experiment = useExperimentTracker(EXPERIMENT);
  const beganAtCard = trackerParams?.from === FROM_TYPE.DashboardCard && trackerParams.widget === 'create-journey';
  return {
    completeExperimentCreateJourneyCard(params: EventParams = {}): void {
      if (beganAtCard) experiment.complete(params);
    },
  };
}
