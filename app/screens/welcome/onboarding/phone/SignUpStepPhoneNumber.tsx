import { CustomKeyboardView } from 'app/components/step-layout/CustomKeyboardView';
import { Separator } from 'app/components/step-layout/Separator';
import { StepHeading } from 'app/components/step-layout/StepHeading';
import { signUpStepStyles } from 'app/components/step-layout/signUpStepStyles';
import { I18n } from 'app/config/translations/I18n';
import { useTranslation } from 'app/config/translations/useTranslation';
import { PhoneSteps } from 'app/screens/welcome/onboarding/flows/WelcomeSteps';
import { useStepArrival } from 'app/screens/welcome/onboarding/useStepArrival';
import { unit } from 'mobile-ui/grid/unit';
import { VelmoriPhoneInput } from 'mobile-ui/inputs/VelmoriPhoneInput';
import { useRef } from 'react';
import { type TextInput, View } from 'react-native';
import { usePhoneInput } from './usePhoneInput';

export function SignUpStepPhoneNumber() {
  const t = useTranslation('WELCOME.PHONE.PHONE');
  const step = usePhoneInput(PhoneSteps.PhoneNumber);
  const input = useRef<TextInput>(null);
  const sendsCode = !step.phoneVerificationDisabled;
  useStepArrival(PhoneSteps.PhoneNumber, () => input.current?.focus());

  return (
    <CustomKeyboardView
      {...step.page}
      btnText={I18n.t('WELCOME.NEXT')}
      onPress={step.onPhoneAuthHandler}
      disabled={step.disabled}
      forceSkipEnabled={step.isSkipForced}
    >
      <View style={signUpStepStyles.content}>
        <StepHeading title={t('TITLE')} subtitle={t('SUBTITLE') + (sendsCode ? t('COMPLEMENT') : '')} />
        <Separator size={unit(3.5)} />
        <VelmoriPhoneInput
          ref={input}
          value={step.phone}
          initialCountry={step.country?.code}
          onChangeText={step.onChangePhone}
          onChangeCountry={step.setCountry}
          onValidationStateChange={step.onValidationChange}
          onSubmitEditing={() => step.onPhoneAuthHandler()}
          blurOnSubmit={false}
          returnKeyType="next"
          disabled={step.isLoading}
          label={t('INPUT_NAME')}
          message={sendsCode ? t('INPUT_MESSAGE') : undefined}
          searchInputPlaceholder={t('SEARCH_INPUT_PLACEHOLDER')}
          error={step.error}
          showErrorOnFocus
          accessibilityLabel={t('INPUT_LABEL')}
          testID="onboarding-phone-number"
        />
      </View>
    </CustomKeyboardView>
  );
}
