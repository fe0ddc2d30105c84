import { ErrorState } from 'app/components/content-wrapper/ErrorState';
import { LoadingContent } from 'app/components/placeholder/LoadingContent';
import { I18n } from 'app/config/translations/I18n';
import { PostOnboardingTestID } from 'app/screens/post-onboarding/PostOnboardingTestID';
import type { PostOnboardingStep } from 'app/screens/post-onboarding/rules/stepsOf';
import { PostOnboardingContext } from 'app/screens/post-onboarding/state/usePostOnboarding';
import { usePostOnboardingFlow } from 'app/screens/post-onboarding/state/usePostOnboardingFlow';
import { AcceptanceTermsStep } from 'app/screens/post-onboarding/steps/AcceptanceTermsStep';
import { ActivationCodeStep } from 'app/screens/post-onboarding/steps/ActivationCodeStep';
import { ActivationQuestionStep } from 'app/screens/post-onboarding/steps/ActivationQuestionStep';
import { BenefitActivationStep } from 'app/screens/post-onboarding/steps/BenefitActivationStep';
import { GoalsStep, ReasonsStep } from 'app/screens/post-onboarding/steps/ChoiceSteps';
import { PlanStep } from 'app/screens/post-onboarding/steps/PlanStep';
import { TriageStep } from 'app/screens/post-onboarding/steps/TriageStep';
import { WelcomeStep } from 'app/screens/post-onboarding/steps/WelcomeStep';
import { Color } from 'mobile-ui/colors/Color';
import { PostOnboardingColors } from 'mobile-ui/colors/PostOnboardingColors';
import { LoadingOverlay } from 'mobile-ui/loading/LoadingOverlay';
import { Pager } from 'mobile-ui/pager/Pager';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormNavBar } from './FormNavBar';

const PAGES: Record<PostOnboardingStep, ReactElement> = {
  welcome: <WelcomeStep />,
  question: <ActivationQuestionStep />,
  code: <ActivationCodeStep />,
  benefit: <BenefitActivationStep />,
  terms: <AcceptanceTermsStep step="terms" />,
  updateTerms: <AcceptanceTermsStep step="updateTerms" />,
  triage: <TriageStep />,
  plan: <PlanStep />,
  goals: <GoalsStep />,
  reasons: <ReasonsStep />,
};

export function FormScreen() {
  const flow = usePostOnboardingFlow();

  function renderBody() {
    if (flow.step) {
      const pages = flow.steps.map((key) => ({ key, content: PAGES[key] }));
      // A list with another first step is a new one: a new pager shows it at once, where the old one would slide back.
      return <Pager key={flow.steps[0]} index={flow.index} pages={pages} testID={PostOnboardingTestID.Carousel} />;
    }
    if (!flow.hasFailed) return <LoadingContent withBullets />;
    return (
      <View style={styles.failure}>
        <ErrorState message={I18n.t('POST_ONBOARDING.FAILURE.FETCH_FAILURE')} retry={flow.reload} />
      </View>
    );
  }

  return (
    <PostOnboardingContext value={flow}>
      <View style={styles.screen} testID={PostOnboardingTestID.FormScreen}>
        <FormNavBar />
        {renderBody()}
        <LoadingOverlay hidden={!flow.isSaving} />
      </View>
    </PostOnboardingContext>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: PostOnboardingColors.Ground },
  failure: { flex: 1, backgroundColor: Color.White },
});
