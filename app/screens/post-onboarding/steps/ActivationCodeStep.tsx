import { HeaderSection, SubtitleSizes } from 'app/components/step-layout/HeaderSection';
import { useTranslation } from 'app/config/translations/useTranslation';
import { ActionButtonWrapper } from 'app/screens/post-onboarding/components/ActionButtonWrapper';
import { ActivationField, FooterHint } from 'app/screens/post-onboarding/components/ActivationField';
import { PostOnboardingAT } from 'app/screens/post-onboarding/PostOnboardingAT';
import { PostOnboardingTestID } from 'app/screens/post-onboarding/PostOnboardingTestID';
import { usePostOnboarding } from 'app/screens/post-onboarding/state/usePostOnboarding';
import { Keyboard, View } from 'react-native';

const testID = PostOnboardingTestID.ActivationCodeStep;

export function ActivationCodeStep() {
  const t = useTranslation('POST_ONBOARDING');
  const { codeInput, isSending, flowPayload, subscribeCorporateSubscription, restartAtBenefit, next } =
    usePostOnboarding();

  function submit() {
    Keyboard.dismiss();
    PostOnboardingAT.activationCodeBtnClick(flowPayload);
    subscribeCorporateSubscription(restartAtBenefit);
  }

  function skip() {
    PostOnboardingAT.activateCodeLaterBtnClick(flowPayload);
    next('code');
  }

  return (
    <ActionButtonWrapper
      disabled={!codeInput.value}
      loading={isSending}
      onPress={submit}
      secondaryBtnText={t('ACTIONS.ACTIVATE_LATER')}
      onPressSecondary={skip}
      footer={<FooterHint text={t('STEPS.ACTIVATION_CODE.FOOTER_TEXT')} />}
    >
      <View testID={testID}>
        <HeaderSection
          title={t('STEPS.ACTIVATION_CODE.TITLE')}
          subtitle={t('STEPS.ACTIVATION_CODE.CODE_SUBTITLE')}
          subtitleSize={SubtitleSizes.Large}
          testID={`${testID}-header`}
        />
        <ActivationField
          input={codeInput}
          placeholder={t('STEPS.ACTIVATION_CODE.CODE_PLACEHOLDER')}
          onSubmitEditing={submit}
          testID={PostOnboardingTestID.CodeInputText}
        />
      </View>
    </ActionButtonWrapper>
  );
}
