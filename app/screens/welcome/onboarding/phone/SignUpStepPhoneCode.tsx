import { CustomKeyboardView } from 'app/components/step-layout/CustomKeyboardView';
import { Separator } from 'app/components/step-layout/Separator';
import { StepHeading } from 'app/components/step-layout/StepHeading';
import { signUpStepStyles } from 'app/components/step-layout/signUpStepStyles';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { I18n } from 'app/config/translations/I18n';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useWhenInFront } from 'app/navigation/whenInFront';
import { PhoneSteps } from 'app/screens/welcome/onboarding/flows/WelcomeSteps';
import { useWelcomeContext } from 'app/screens/welcome/onboarding/useWelcomeContext';
import { unit } from 'mobile-ui/grid/unit';
import { type OneTimeCodeFieldsRefs, OneTimeCodeInput } from 'mobile-ui/inputs/OneTimeCodeInput';
import { ONE_TIME_CODE_LENGTH } from 'mobile-ui/inputs/one-time-code/ONE_TIME_CODE_LENGTH';
import { Text } from 'mobile-ui/typography/Text';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { ResendCodeLink } from './ResendCodeLink';
import { usePhoneInput } from './usePhoneInput';

export function SignUpStepPhoneCode() {
  const t = useTranslation('WELCOME.PHONE.PHONE_CODE');
  const step = usePhoneInput(PhoneSteps.PhoneValidationCode);
  const resendsBeforeSkip = useRemoteConfig(RemoteConfigKeys.WelcomeFlowPhoneSkipOnResendTimes);
  const { currentStep } = useWelcomeContext();
  const cells = useRef<OneTimeCodeFieldsRefs>([]);

  // True on arrival, after a wrong code, and after a new code was sent.
  const awaitsCode = currentStep === PhoneSteps.PhoneValidationCode && !step.isLoading && !step.phoneValidationCode;
  const whenInFront = useWhenInFront();
  const focusFirstCell = useEffectEvent(() => whenInFront(() => cells.current[0]?.focus()));
  useEffect(() => {
    if (awaitsCode) focusFirstCell();
  }, [awaitsCode]);

  const sentTo = (
    <>
      {t('SUBTITLE')}
      <Text.Body2 style={signUpStepStyles.phoneNumber}>
        {t('SUBTITLE_PHONE', { countryIdd: step.countryIdd, phoneNumber: step.phone })}
      </Text.Body2>
    </>
  );

  return (
    <CustomKeyboardView
      {...step.page}
      btnText={I18n.t('WELCOME.NEXT')}
      onPress={step.validateCode}
      disabled={step.phoneValidationCode.length < ONE_TIME_CODE_LENGTH}
      forceSkipEnabled={step.isSkipForced || step.resendCount >= resendsBeforeSkip}
    >
      <View style={signUpStepStyles.content}>
        <StepHeading title={t('TITLE')} subtitle={sentTo} />
        <Separator size={unit(2)} />
        <OneTimeCodeInput
          refs={cells}
          value={step.phoneValidationCode}
          onChange={step.onChangeCode}
          onCompletelyFilled={step.validateCode}
          error={step.error}
          disabled={step.isLoading}
        />
        <ResendCodeLink
          onPress={step.resendCode}
          disabled={!step.smsSent || step.isLoading}
          isSending={step.sendingPhoneNumber}
        />
      </View>
    </CustomKeyboardView>
  );
}
