/*
 * Shows the step in which a person types the value that activates their benefit. The texts,
 * keyboard and test id of the field come from `fieldOf`, while the typed value and the sending
 * state live in `usePostOnboarding`. The main button and the keyboard's submit key run the same
 * function, which reports the click, starts the activation and hands over what is to follow as a
 * callback. The second button leaves for home or opens support, depending on `canSkip`.
 */
import { HeaderSection, SubtitleSizes } from 'app/components/step-layout/HeaderSection';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { useTranslation } from 'app/config/translations/useTranslation';
import { offerToPhone } from 'app/navigation/deep-links/offerToPhone';
import { leaveToHome } from 'app/navigation/leaveToHome';
import { ActionButtonWrapper } from 'app/screens/post-onboarding/components/ActionButtonWrapper';
import { ActivationField, FooterHint } from 'app/screens/post-onboarding/components/ActivationField';
import { PostOnboardingAT } from 'app/screens/post-onboarding/PostOnboardingAT';
import { PostOnboardingTestID } from 'app/screens/post-onboarding/PostOnboardingTestID';
import { fieldOf } from 'app/screens/post-onboarding/rules/validationFields';
import { PAUSE_AFTER_ANSWER_MS } from 'app/screens/post-onboarding/state/useCareChoices';
import { usePostOnboarding } from 'app/screens/post-onboarding/state/usePostOnboarding';
import { delay } from 'app/utils/delay';
import { Keyboard, View } from 'react-native';

const testID = PostOnboardingTestID.BenefitActivationStep;

export function BenefitActivationStep() {
  const t = useTranslation('POST_ONBOARDING.STEPS.BENEFIT_ACTIVATION');
  const action = useTranslation('POST_ONBOARDING.ACTIONS');
  const supportUrl = useRemoteConfig(RemoteConfigKeys.CoordinatedCareWhatsappSupportUrl);
  const { data, steps, benefitInput, isSending, flowPayload, profileId, activateSubscription, next } =
    usePostOnboarding();
  const field = fieldOf(data?.validationField?.type);
  // While the data is absent this is false, so the second button offers support until the data
  // allows skipping.
  const canSkip = Boolean(data?.canSkip);

  function submit() {
    Keyboard.dismiss();
    PostOnboardingAT.activationBenefitBtnClick(flowPayload);
    activateSubscription(async () => {
      // A flow with a terms step does not report its completion here. With steps such as
      // `['benefit']` the event goes out, and the `step` written last replaces one that the
      // payload may carry.
      if (!steps.includes('terms')) PostOnboardingAT.completeBenefitActivationFlow({ ...flowPayload, step: 'benefit' });
      // The wait comes after the event and before the move, so the event is not held up and the
      // page stays in view for the length of the pause.
      await delay(PAUSE_AFTER_ANSWER_MS);
      next('benefit');
    });
  }

  function activateLater() {
    PostOnboardingAT.activateBenefitLaterBtnClick(flowPayload);
    leaveToHome();
  }

  function contactSupport() {
    PostOnboardingAT.supportButtonClick({ ...flowPayload, userId: profileId });
    // Without a configured address the press is still reported, but nothing opens.
    if (supportUrl) offerToPhone(supportUrl);
  }

  // A description in the data wins over the translated subtitle, and `||` lets an empty one fall
  // back too. The mask props are added only when the input has a mask.
  return (
    <ActionButtonWrapper
      disabled={!benefitInput.value}
      loading={isSending}
      onPress={submit}
      secondaryBtnText={action(canSkip ? 'ACTIVATE_LATER' : 'SUPPORT_CONTACT')}
      secondaryButtonTestID={canSkip ? PostOnboardingTestID.ActivateLaterButton : PostOnboardingTestID.SupportButton}
      onPressSecondary={canSkip ? activateLater : contactSupport}
      footer={<FooterHint text={t('FOOTER_TEXT')} />}
    >
      <View testID={testID}>
        <HeaderSection
          title={t('TITLE')}
          subtitle={data?.validationField?.description || t(`${field.texts}_SUBTITLE`)}
          subtitleSize={SubtitleSizes.Large}
          testID={`${testID}-header`}
        />
        <ActivationField
          input={benefitInput}
          placeholder={t(`${field.texts}_PLACEHOLDER`)}
          keyboardType={field.keyboardType}
          {...(benefitInput.mask && { maskType: 'custom', options: { mask: benefitInput.mask } })}
          onSubmitEditing={submit}
          testID={field.testID}
        />
      </View>
    </ActionButtonWrapper>
  );
}
