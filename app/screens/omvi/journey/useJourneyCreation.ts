import type { EventParams } from 'app/analytics/ActionTrackerEvent';
import { useExperimentCreateJourneyCardEnd } from 'app/analytics/experiments/createJourneyCardExperiment';
import { Experiments } from 'app/analytics/experiments/Experiments';
import { useExperimentTracker } from 'app/analytics/experiments/useExperimentTracker';
import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { setJourneyUserProperties } from 'app/analytics/user/setJourneyUserProperties';
import { LoggerService } from 'app/config/logging/LoggerService';
import { useSingleFlight } from 'app/hooks/useSingleFlight';
import type { TrackerParams } from 'app/navigation/tracker-params/DefaultKeysToTracker';
import type { Identifier } from 'app/services/Identifier';
import { MyJourneyService } from 'app/services/journeys/MyJourneyService';
import { useState } from 'react';
import { OmviSurveyATs } from '../OmviSurveyATs';

/** "dismissed" follows a failure whose view the user has closed. */
export type CreationStatus = 'idle' | 'creating' | 'created' | 'failed' | 'dismissed';

interface CreationOptions {
  formToken: string;
  trackerParams: TrackerParams;
  completeExperimentStartFixed: (params: EventParams) => void;
  onCreated: () => void;
}

/** Creates a journey from a result. A failure after the request is only logged: a retry would create a second one. */
export function useJourneyCreation({
  formToken,
  trackerParams,
  completeExperimentStartFixed,
  onCreated,
}: CreationOptions) {
  const [status, setStatus] = useState<CreationStatus>('idle');
  const audioVsVideo = useExperimentTracker(Experiments.DimensionsAudioVsVideo);
  const lockVsUnlock = useExperimentTracker('stp_lock_vs_unlock');
  const { completeExperimentCreateJourneyCard } = useExperimentCreateJourneyCardEnd(trackerParams);
  const scope = trackerParams.from ?? FROM_TYPE.OmviResult;

  async function reportCreated(from: string, reply?: { journeyId?: Identifier }) {
    OmviSurveyATs.startJourney({ journeyId: reply?.journeyId, formToken, ...trackerParams, from });
    audioVsVideo.start({ scope });
    lockVsUnlock.start({ scope });
    completeExperimentStartFixed({ scope });
    completeExperimentCreateJourneyCard({ scope });
    setJourneyUserProperties(true, 'omvi');
    onCreated();
  }

  const handleStartJourney = useSingleFlight(async (from?: string) => {
    if (status === 'created') return;
    const origin = from ?? scope;
    setStatus('creating');
    try {
      const reply = await MyJourneyService.startOmviJourney(formToken);
      setStatus('created');
      reportCreated(origin, reply).catch(log);
    } catch (error) {
      log(error);
      setStatus('failed');
      OmviSurveyATs.errorStartJourney();
    }
  });

  return { status, handleStartJourney, dismiss: () => setStatus('dismissed') };
}

function log(error: unknown): void {
  LoggerService.error(error, { scope: 'useJourneyCreation' });
}
