import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { AvailableSurveys } from 'app/config/tables/AvailableSurveys';
import { NavigationService } from 'app/navigation/NavigationService';
import { PopulationMappingRoutes } from 'app/navigation/routes/population-mapping';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { SurveysScreen } from 'app/screens/surveys/SurveysScreen';
import { trustedFormAddress } from './trustedFormAddress';

export function PopulationMappingSurveyScreen() {
  const { surveyId, customURL } = useRouteParams<typeof PopulationMappingRoutes.Survey>();
  const surveys = useRemoteConfig(RemoteConfigKeys.Surveys);
  return (
    <SurveysScreen
      surveyId={surveyId || AvailableSurveys.PopulationMappingTriageSurvey}
      surveyExtraConfig={{ blockAutoGoBack: true, url: trustedFormAddress(customURL, surveys), onFinish: openResult }}
    />
  );
}

function openResult(responseId?: string): void {
  NavigationService.replaceNested(PopulationMappingRoutes.Main, PopulationMappingRoutes.SurveyResult, { responseId });
}
