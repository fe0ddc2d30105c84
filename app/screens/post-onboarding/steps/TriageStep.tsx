/*
 * Invites the person to answer a survey, in one of two versions. `populationMapping.shouldDisplay`
 * picks the version, and with it the texts, the bullets, the button's action and the survey that
 * opens. Answering replaces the current screen with the survey, and skipping leaves for home; both
 * report the click first, with the payload of the flow.
 */
import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { HeaderSection } from 'app/components/step-layout/HeaderSection';
import { AvailableSurveys } from 'app/config/tables/AvailableSurveys';
import { useTranslation } from 'app/config/translations/useTranslation';
import { leaveToHome } from 'app/navigation/leaveToHome';
import { NavigationService } from 'app/navigation/NavigationService';
import { PopulationMappingRoutes } from 'app/navigation/routes/population-mapping';
import { SurveysRoutes } from 'app/navigation/routes/surveys';
import { ActionButtonWrapper } from 'app/screens/post-onboarding/components/ActionButtonWrapper';
import { BulletList, bullet } from 'app/screens/post-onboarding/components/BulletList';
import { PostOnboardingAT } from 'app/screens/post-onboarding/PostOnboardingAT';
import { PostOnboardingTestID } from 'app/screens/post-onboarding/PostOnboardingTestID';
import { usePostOnboarding } from 'app/screens/post-onboarding/state/usePostOnboarding';
import { StyleSheet, View } from 'react-native';

const testID = PostOnboardingTestID.TriageStep;
/**
 * Both surveys receive this same origin, whichever of them opens.
 */
const from = FROM_TYPE.PostOnboarding;

function openCheckUp(): void {
  const surveyId = AvailableSurveys.PopulationMappingTriageSurvey;
  NavigationService.replaceNested(PopulationMappingRoutes.Main, PopulationMappingRoutes.Survey, { from, surveyId });
}

function openTriageForm(): void {
  const surveyExtraConfig = { blockAutoGoBack: true };
  NavigationService.replace(SurveysRoutes.Main, { from, surveyId: 'triage-form', surveyExtraConfig });
}

export function TriageStep() {
  const t = useTranslation('POST_ONBOARDING');
  const { data, flowPayload } = usePostOnboarding();
  const isCheckUp = Boolean(data?.populationMapping?.shouldDisplay);
  // The setting of the population mapping wins whenever it is present, even as false: with false
  // there and true in `data.canSkip`, the step cannot be skipped. Only null or undefined falls
  // through to the general setting.
  const canSkip = data?.populationMapping?.canSkip ?? data?.canSkip;
  // `as const` keeps the two possible prefixes as literal types instead of a plain string, so the
  // keys built from them below stay exact for the type checker.
  const texts = `STEPS.TRIAGE.${isCheckUp ? 'POPULATION_MAPPING' : 'COORDINATED_CARE'}` as const;
  const bullets = [bullet('fingerprint', t(`${texts}.CHECKLIST.ONE`))];
  // The check-up version therefore shows one bullet, and the other version shows two.
  if (!isCheckUp) bullets.push(bullet('heart', t('STEPS.TRIAGE.COORDINATED_CARE.CHECKLIST.TWO')));

  function answer() {
    PostOnboardingAT.answerTriageBtnClick(flowPayload);
    // The same flag that chose the texts chooses the survey, so the page and what it opens stay in
    // step.
    if (isCheckUp) openCheckUp();
    else openTriageForm();
  }

  function skip() {
    PostOnboardingAT.skipTriageBtnClick(flowPayload);
    leaveToHome();
  }

  // When skipping is not allowed, the second button's text is still passed but its handler is
  // undefined.
  return (
    <ActionButtonWrapper
      action={isCheckUp ? 'Assessment' : 'Answer'}
      onPress={answer}
      secondaryBtnText={t('ACTIONS.NOT_NOW')}
      onPressSecondary={canSkip ? skip : undefined}
      secondaryButtonTestID={PostOnboardingTestID.NotNowButton}
      testID={PostOnboardingTestID.AnswerButton}
    >
      <View testID={testID}>
        <HeaderSection
          title={t(`${texts}.TITLE`)}
          subtitle={t(`${texts}.SUBTITLE`)}
          subtitleStyle={styles.bold}
          testID={`${testID}-header`}
        />
        <BulletList bullets={bullets} testID={testID} />
      </View>
    </ActionButtonWrapper>
  );
}

const styles = StyleSheet.create({ bold: { fontWeight: '700' } });
