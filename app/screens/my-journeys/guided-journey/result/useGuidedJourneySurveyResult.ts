import { MyJourneyATs } from 'app/analytics/trackers/MyJourneyATs';
import { useRequest } from 'app/components/requests/useRequest';
import type { Identifier } from 'app/services/Identifier';
import { guidedJourneyApi } from 'app/services/journeys/guidedJourneyApi';
import { toProfessional } from 'app/services/professionals/toProfessional';
import { readList } from 'app/services/readList';
import { subscriptionIdWithCoordinatedCareTypeSelector } from 'app/store/account/coordinatedCareSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { useEffect, useEffectEvent } from 'react';
import { useScreeningTopic } from './useScreeningTopic';

export function useGuidedJourneySurveyResult(from?: string) {
  const { topic, isLoading, error, request } = useScreeningTopic();
  const subscriptionId = useAppSelector(subscriptionIdWithCoordinatedCareTypeSelector('screening'));
  const recommended = useRequest(() => fetchRecommended(subscriptionId ?? ''), [subscriptionId], {
    scope: 'useGuidedJourneySurveyResult',
    enabled: Boolean(subscriptionId),
  });

  const reportTopic = useEffectEvent(() => void MyJourneyATs.guidedJourneyResultSeen({ topic, from }));
  useEffect(() => {
    if (topic) reportTopic();
  }, [topic]);

  useEffect(() => {
    for (const { id } of recommended.data ?? [])
      MyJourneyATs.guidedJourneyResultProfessionalSeen({ professionalId: id });
  }, [recommended.data]);

  return {
    result: topic,
    isLoading,
    surveyResultError: error,
    getJourneySurveyResult: request,
    /** Nothing without a screening plan, and after a failure. */
    professionals: recommended.data,
    isProfessionalsLoading: recommended.isLoading,
    subscriptionId,
  };
}

async function fetchRecommended(subscriptionId: Identifier) {
  const reply = await guidedJourneyApi.getRecommendedProfessionals(subscriptionId);
  return readList(reply?.professionals ?? [], toProfessional, 'professionals');
}
