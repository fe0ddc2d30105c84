import { NextStep, ResultButton, ResultCard } from 'app/components/survey-result/ResultBlocks';
import { SurveyResultPage } from 'app/components/survey-result/SurveyResultPage';
import { useTranslation } from 'app/config/translations/useTranslation';
import { WellbeingColors } from 'mobile-ui/colors/WellbeingColors';
import { useGetPopulationMappingResult } from './useGetPopulationMappingResult';

const LEVEL_COLORS = {
  SRQ20_LOW: WellbeingColors.Result.well,
  SRQ20_MEDIUM: WellbeingColors.Result.care,
  SRQ20_HIGH: WellbeingColors.Result.urgent,
};

/** The level of a check-up, and one next step: the screening for those who may answer it, else the search. */
export function PopulationMappingSurveyResult({ testID = 'PopulationMappingSurveyResult' }: { testID?: string }) {
  const t = useTranslation('POPULATION_MAPPING.POPULATION_MAPPING_SURVEY_RESULT');
  const { result, isCoordinatedCare, callToAction, ...request } = useGetPopulationMappingResult();
  const level = result && result in LEVEL_COLORS ? result : 'UNKNOWN';
  const isAtEase = level === 'SRQ20_LOW' || level === 'SRQ20_MEDIUM';
  const nextStep = isCoordinatedCare ? 'COORDINATED_CARE_NEXT_STEP' : 'NEXT_STEP';

  return (
    <SurveyResultPage
      isLoading={request.isLoading}
      error={request.surveyResultError}
      retry={request.getPopulationMappingSurveyResult}
      headerColor={result && LEVEL_COLORS[result]}
      drawing={result === 'SRQ20_LOW' ? 'well' : 'care'}
      introduction={isAtEase ? t('RESULT_INDICATES_LABEL') : ''}
      offersHelp={!isAtEase}
      testID={testID}
    >
      {result && (
        <>
          <ResultCard
            title={t(`${level}.POPULATION_MAPPING_RESULT_TITLE_LABEL`)}
            text={t(`${level}.POPULATION_MAPPING_RESULT_TEXT_LABEL`)}
          />
          <NextStep
            label={t(`${nextStep}_LABEL`)}
            title={t(`${level}.${nextStep}_TITLE`)}
            text={isCoordinatedCare ? t(`${level}.COORDINATED_CARE_NEXT_STEP_TEXT`) : ''}
          >
            <ResultButton text={t(`${level}.${nextStep}_CTA_TEXT`)} onPress={callToAction} />
          </NextStep>
        </>
      )}
    </SurveyResultPage>
  );
}
