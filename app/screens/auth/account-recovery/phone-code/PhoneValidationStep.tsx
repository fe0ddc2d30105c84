import { LoadingContent } from 'app/components/placeholder/LoadingContent';
import { CustomKeyboardView } from 'app/components/step-layout/CustomKeyboardView';
import { Separator } from 'app/components/step-layout/Separator';
import { StepHeading } from 'app/components/step-layout/StepHeading';
import { signUpStepStyles } from 'app/components/step-layout/signUpStepStyles';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useWhenInFront } from 'app/navigation/whenInFront';
import { AccountRecoverySteps } from 'app/screens/auth/account-recovery/AccountRecoverySteps';
import { useAccountRecoveryStepsContext } from 'app/screens/auth/account-recovery/AccountRecoveryStepsContext';
import { BlockedTimerCounter } from 'app/screens/auth/account-recovery/countdown/BlockedTimerCounter';
import { SupportLink } from 'app/screens/auth/account-recovery/SupportLink';
import { ResendCodeLink } from 'app/screens/welcome/onboarding/phone/ResendCodeLink';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { type OneTimeCodeFieldsRefs, OneTimeCodeInput } from 'mobile-ui/inputs/OneTimeCodeInput';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Text } from 'mobile-ui/typography/Text';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccountPhoneValidationStep } from './useAccountPhoneValidationStep';

const { PhoneValidationCode } = AccountRecoverySteps;

/** It has no button: the sixth digit confirms the code. */
export function PhoneValidationStep() {
  const t = useTranslation('ACCOUNT_RECOVERY.PHONE_VALIDATION');
  const { settledStep } = useAccountRecoveryStepsContext();
  const step = useAccountPhoneValidationStep();
  const digits = useRef<OneTimeCodeFieldsRefs>([]);
  const takesCode = step.isSentHere && !step.isLoading;

  // True on arrival, after a wrong code and after a new code was sent: then the first digit takes the focus.
  const awaitsCode = settledStep === PhoneValidationCode && takesCode && !step.code;
  const whenInFront = useWhenInFront();
  const focusFirstDigit = useEffectEvent(() => whenInFront(() => digits.current[0]?.focus()));
  useEffect(() => {
    if (awaitsCode) focusFirstDigit();
  }, [awaitsCode]);

  if (step.globalLoading) return <LoadingContent hideLoading={!step.isOnScreen} />;

  const sentTo = (
    <>
      {t(step.isSentHere ? 'SUBTITLE' : 'NOT_SENT')}
      <Text.Body2 style={signUpStepStyles.phoneNumber}>{step.fullPhoneNumber}</Text.Body2>
    </>
  );

  return (
    <CustomKeyboardView loading={step.isLoading}>
      <View style={signUpStepStyles.content}>
        <StepHeading title={t('TITLE')} subtitle={sentTo} />
        <Separator size={unit(2)} />
        <OneTimeCodeInput
          refs={digits}
          value={step.code}
          onChange={step.onChangeCode}
          onCompletelyFilled={step.validateCode}
          error={step.inputError}
          disabled={!takesCode}
          isLoading={step.isLoading}
        />
        <View style={styles.resend}>
          {step.resendBlockedCodeUntil ? (
            <BlockedTimerCounter
              expiredAt={step.resendBlockedCodeUntil}
              onTimeExpired={step.onExpiredBlockedCode}
              i18nScope="ACCOUNT_RECOVERY.PHONE_VALIDATION.RESEND_CODE_ON"
              hideTimer={step.isLoading}
            />
          ) : (
            !step.isLoading && <ResendCodeLink label={t('RESEND_BTN')} onPress={step.resendCode} />
          )}
        </View>
        <View style={styles.support}>
          <Text.Body2 color={Color.Text.MediumGray}>{t('SUPPORT.TITLE')}</Text.Body2>
          <SupportLink text={t('SUPPORT.LINK')} from={PhoneValidationCode} disabled={step.isLoading} />
        </View>
      </View>
    </CustomKeyboardView>
  );
}

const styles = StyleSheet.create({
  resend: { minHeight: MIN_TOUCH_SIZE, justifyContent: 'center' },
  support: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: unit(0.5) },
});
