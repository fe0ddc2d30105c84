import { HeaderSection } from 'app/components/step-layout/HeaderSection';
import { useTranslation } from 'app/config/translations/useTranslation';
import { ActionButtonWrapper } from 'app/screens/post-onboarding/components/ActionButtonWrapper';
import { CardGrid } from 'app/screens/post-onboarding/components/CardGrid';
import { PostOnboardingAT } from 'app/screens/post-onboarding/PostOnboardingAT';
import { PostOnboardingTestID } from 'app/screens/post-onboarding/PostOnboardingTestID';
import { builtInChoices } from 'app/screens/post-onboarding/rules/builtInChoices';
import { withCodeStep } from 'app/screens/post-onboarding/rules/stepsOf';
import { usePostOnboarding } from 'app/screens/post-onboarding/state/usePostOnboarding';
import { Space } from 'mobile-ui/grid/Space';
import { unit } from 'mobile-ui/grid/unit';
import { useState } from 'react';
import { View } from 'react-native';

const testID = PostOnboardingTestID.ActivationQuestionStep;

export function ActivationQuestionStep() {
  const t = useTranslation('POST_ONBOARDING.STEPS.ACTIVATION_QUESTION');
  const { flowPayload, setSteps, next } = usePostOnboarding();
  const [answer, setAnswer] = useState<string>();

  function toggle({ key }: { key: string }) {
    if (key === answer) return setAnswer(undefined);
    PostOnboardingAT.selectOptionBtnClick(flowPayload, { interaction: `${key.toLowerCase()}-click` });
    setAnswer(key);
  }

  function goOn() {
    setSteps((steps) => withCodeStep(steps, answer === 'YES'));
    next('question');
  }

  return (
    <ActionButtonWrapper disabled={!answer} onPress={goOn}>
      <View testID={testID}>
        <HeaderSection title={t('TITLE')} testID={`${testID}-header`} />
        <Space size={unit(4)} />
        <CardGrid
          name="options"
          options={builtInChoices.activationOptions()}
          selectedKey={answer}
          onPress={toggle}
          testID={testID}
        />
      </View>
    </ActionButtonWrapper>
  );
}
