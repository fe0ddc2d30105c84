import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { usePolling } from 'app/components/requests/usePolling';
import { useResultPollingConfig } from 'app/components/requests/useResultPollingConfig';
import { LoggerService } from 'app/config/logging/LoggerService';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { AvailableSurveys } from 'app/config/tables/AvailableSurveys';
import { NavigationService } from 'app/navigation/NavigationService';
import { MyJourneysRoutes } from 'app/navigation/routes/my-journeys';
import type { PopulationMappingRoutes } from 'app/navigation/routes/population-mapping';
import { SearchProfessionalsRoutes } from 'app/navigation/routes/search';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { guidedJourneyApi } from 'app/services/journeys/guidedJourneyApi';
import { ExceededAttemptsError } from 'app/services/surveys/ExceededAttemptsError';
import { PopulationMappingService } from 'app/services/surveys/PopulationMappingService';
import { activeSubscriptionWithCoordinatedCareTypeSelector } from 'app/store/account/coordinatedCareSelectors';
import { DashboardThunks } from 'app/store/dashboard/DashboardThunks';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { withTimeLimit } from 'app/utils/withTimeLimit';
import { useEffect } from 'react';

const from = FROM_TYPE.PopulationMappingSurveyResult;
const scope = 'useGetPopulationMappingResult';
const CAN_ANSWER_LIMIT_MS = 3000;

/** Waits for the level of the check-up that was just sent. An earlier check-up's level is never shown. */
export function useGetPopulationMappingResult() {
  const dispatch = useAppDispatch();
  const { responseId } = useRouteParams<typeof PopulationMappingRoutes.SurveyResult>();
  const subscriptionId = useAppSelector(activeSubscriptionWithCoordinatedCareTypeSelector('master'))?.id;

  async function poll(signal: AbortSignal, isLastAttempt: boolean) {
    const record = await PopulationMappingService.getLastResult(signal);
    if (!record?.result) throw isLastAttempt ? new ExceededAttemptsError() : new Error('Not found response');
    if ((record.typeformEventId ?? undefined) !== responseId) throw new Error('Response id does not match');
    return { result: record.result, isCoordinatedCare: await checkCanAnswer() };
  }

  const config = useResultPollingConfig(RemoteConfigKeys.PopulationMappingSurveyResultRequestConfig);
  const { data, isLoading, error, retry } = usePolling(poll, [responseId], { scope, ...config });

  // The home looks different once there is a result.
  useEffect(() => {
    if (data) dispatch(DashboardThunks.load(true));
  }, [data, dispatch]);

  function callToAction() {
    if (data?.isCoordinatedCare) return openScreening();
    NavigationService.navigateNested(SearchProfessionalsRoutes.Root, SearchProfessionalsRoutes.Search, {
      from,
      subscriptionId,
    });
  }

  return {
    ...data,
    isLoading,
    surveyResultError: Boolean(error),
    getPopulationMappingSurveyResult: retry,
    callToAction,
  };
}

/** Whether the user may answer the screening of a guided journey. After a failure the result shows without it. */
async function checkCanAnswer(): Promise<boolean> {
  try {
    const reply = await withTimeLimit(guidedJourneyApi.getGuidedJourneyCanAnswerSurvey(), CAN_ANSWER_LIMIT_MS);
    return reply?.canAnswer === true;
  } catch (error) {
    LoggerService.error(error, { scope });
    return false;
  }
}

/** Opens the screening in place of this flow, with the journeys' home beneath it. */
function openScreening(): void {
  const params = { from, surveyId: AvailableSurveys.GuidedJourneyTriageSurvey };
  NavigationService.replace(MyJourneysRoutes.Root, { screen: MyJourneysRoutes.Survey, params, initial: false });
}
