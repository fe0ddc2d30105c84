import { MyJourneyATs } from 'app/analytics/trackers/MyJourneyATs';
import { useResultPollingConfig } from 'app/components/requests/useResultPollingConfig';
import { LoggerService } from 'app/config/logging/LoggerService';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useLatest } from 'app/hooks/useLatest';
import { guidedJourneyApi } from 'app/services/journeys/guidedJourneyApi';
import { watchSessionUser } from 'app/services/session/watchSessionUser';
import { ExceededAttemptsError } from 'app/services/surveys/ExceededAttemptsError';
import { DashboardThunks } from 'app/store/dashboard/DashboardThunks';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useEffect, useEffectEvent, useState } from 'react';

interface Polling {
  topic?: string;
  status: 'loading' | 'answered' | 'failed';
  /** How many requests have ended, with or without success. */
  attempts: number;
}

/**
 * Asks for the screening's topic until it is known or the attempts are used up. Unlike `usePolling` it shows each
 * failure at once, and still goes on asking.
 */
export function useScreeningTopic() {
  const dispatch = useAppDispatch();
  const config = useResultPollingConfig(RemoteConfigKeys.GuidedJourneySurveyResultRequestConfig);
  const [polling, setPolling] = useState<Polling>({ status: 'loading', attempts: 0 });
  const latest = useLatest(polling);

  /** Once the topic is known, nothing takes it off the screen. */
  const update = (changes: Partial<Polling>) => setPolling((held) => (held.topic ? held : { ...held, ...changes }));

  async function request() {
    if (latest.current.topic) return;
    const attempts = latest.current.attempts + 1;
    const isSameUser = watchSessionUser();
    update({ status: 'loading' });
    try {
      const topic = await fetchTopic(attempts >= config.attempts);
      if (isSameUser()) dispatch(DashboardThunks.load(true));
      update({ status: 'answered', topic, attempts });
    } catch (error) {
      LoggerService.error(error, { scope: 'useScreeningTopic' });
      if (!latest.current.topic) MyJourneyATs.guidedJourneyResultNotFound({ topic: 'not_found' });
      update({ status: 'failed', attempts });
    }
  }

  // The timer goes on when the screen has closed, so that the home shows the result even if the user leaves at once.
  const schedule = useEffectEvent(() => {
    if (polling.topic || polling.attempts >= config.attempts) return;
    const isSameUser = watchSessionUser();
    setTimeout(() => isSameUser() && request(), config.intervalMs);
  });
  useEffect(() => {
    schedule();
  }, [polling.attempts]);

  return { topic: polling.topic, isLoading: polling.status === 'loading', error: polling.status === 'failed', request };
}

async function fetchTopic(isLastAttempt: boolean): Promise<string | undefined> {
  const topic = (await guidedJourneyApi.getGuidedJourneySurveyResult())?.result || undefined;
  if (!topic && isLastAttempt) throw new ExceededAttemptsError();
  return topic;
}
