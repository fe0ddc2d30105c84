import { NextStep, ResultButton, ResultCard } from 'app/components/survey-result/ResultBlocks';
import { SurveyResultPage } from 'app/components/survey-result/SurveyResultPage';
import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { MyJourneysRoutes } from 'app/navigation/routes/my-journeys';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { ScreeningJourneyType } from 'app/services/journeys/ScreeningJourneyType';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { ContactRow } from './ContactRow';
import { lookOfTopic } from './lookOfTopic';
import { RecommendedProfessionals } from './RecommendedProfessionals';
import { useGuidedJourneySurveyResult } from './useGuidedJourneySurveyResult';

/** What the screening indicates, who can help, and what to do next. A text that a topic lacks hides its block. */
export function GuidedJourneySurveyResult({ testID = 'GuidedJourneySurveyResult' }: { testID?: string }) {
  const t = useTranslation('GUIDED_JOURNEY_SURVEY_RESULT');
  const { from } = useRouteParams<typeof MyJourneysRoutes.SurveyResult>();
  const { result, professionals, ...screen } = useGuidedJourneySurveyResult(from);
  const look = lookOfTopic(result);
  const topic = result && (result in ScreeningJourneyType ? result : 'UNKNOWN');
  const textOf = (name: string) => (topic ? t(`${topic}.${name}`) : '');

  return (
    <SurveyResultPage
      isLoading={screen.isLoading}
      error={screen.surveyResultError}
      retry={screen.getJourneySurveyResult}
      headerColor={look.headerColor}
      drawing={look.drawing}
      introduction={topic ? textOf('RESULT_INDICATES_LABEL') : t('WAITING')}
      offersHelp={Boolean(look.offersHelp)}
      testID={testID}
    >
      <ResultCard title={textOf('GUIDED_JOURNEY_RESULT_TITLE_LABEL')} text={textOf('GUIDED_JOURNEY_RESULT_TEXT_LABEL')}>
        {look.hasCallToAction && (
          <ResultButton text={textOf('GUIDED_JOURNEY_RESULT_CTA_TEXT')} onPress={openJourneys} />
        )}
      </ResultCard>
      {look.hasNextStep && (
        <NextStep
          label={t('NEXT_STEP')}
          title={t('SCHEDULE_SESSION_TITLE_LABEL')}
          text={t('SCHEDULE_SESSION_TEXT_LABEL')}
        />
      )}
      {screen.isProfessionalsLoading && <ActivityIndicator color={Color.Primary} style={styles.waiting} />}
      {professionals && (
        <RecommendedProfessionals
          title={textOf('GUIDED_JOURNEY_CAROUSEL_TITLE')}
          professionals={professionals}
          subscriptionId={screen.subscriptionId}
        />
      )}
      {look.hasContactRow && <ContactRow />}
    </SurveyResultPage>
  );
}

function openJourneys(): void {
  NavigationService.replaceDeepNested([MyJourneysRoutes.Root, MyJourneysRoutes.Home]);
}

const styles = StyleSheet.create({ waiting: { marginTop: unit(4) } });
