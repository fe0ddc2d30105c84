import { useInputRefs } from 'app/components/forms/useInputRefs';
import { CustomKeyboardView } from 'app/components/step-layout/CustomKeyboardView';
import { StepHeading } from 'app/components/step-layout/StepHeading';
import { signUpStepStyles } from 'app/components/step-layout/signUpStepStyles';
import { I18n } from 'app/config/translations/I18n';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useAccountRecoveryStepsContext } from 'app/screens/auth/account-recovery/AccountRecoveryStepsContext';
import { unit } from 'mobile-ui/grid/unit';
import { VelmoriPhoneInput } from 'mobile-ui/inputs/VelmoriPhoneInput';
import { VelmoriTextInput } from 'mobile-ui/inputs/VelmoriTextInput';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { InvalidFeedbackCard } from './InvalidFeedbackCard';
import { type IdentityField, useAccountVerificationStep } from './useAccountVerificationStep';

const TEST_ID = 'AccountValidationStep';
const FIELDS: IdentityField[] = ['currentEmail', 'phoneNumber', 'birthdate', 'newEmail'];
const EMAIL_KEYBOARD = { keyboardType: 'email-address', autoCapitalize: 'none', autoCorrect: false } as const;

export function AccountValidationStep() {
  const t = useTranslation('ACCOUNT_RECOVERY.ACCOUNT_VALIDATION');
  const { accountEmail = '', recoveryProcessData, setRecoveryValidation } = useAccountRecoveryStepsContext();
  const step = useAccountVerificationStep();
  const refs = useInputRefs(FIELDS);
  const { top } = useSafeAreaInsets();
  const isBlocked = recoveryProcessData?.status === 'blocked';

  const input = (field: IdentityField, next?: IdentityField) =>
    ({
      ...step.inputOf(field),
      ref: refs[field],
      testID: `${TEST_ID}.${field}`,
      showErrorOnFocus: true,
      submitBehavior: 'submit',
      returnKeyType: next ? 'next' : 'done',
      onSubmitEditing: () => (next ? refs[next].current?.focus() : step.onSubmit()),
      containerStyle: styles.field,
    }) as const;

  return (
    <CustomKeyboardView
      testID={TEST_ID}
      btnText={I18n.t('ACCOUNT_RECOVERY.CONTINUE')}
      onPress={isBlocked ? undefined : step.onSubmit}
      loading={step.loading}
      disabled={step.disabled}
      showsEnd={recoveryProcessData?.status === 'invalid'}
    >
      <View style={signUpStepStyles.content}>
        {!isBlocked && (
          <>
            <StepHeading title={t('TITLE')} subtitle={t('SUBTITLE', { email: accountEmail })} />
            <VelmoriTextInput
              {...input('currentEmail', 'phoneNumber')}
              {...EMAIL_KEYBOARD}
              label={t('INPUT_PEV_EMAIL')}
            />
            <VelmoriPhoneInput
              {...input('phoneNumber', 'birthdate')}
              label={t('INPUT_PHONE')}
              initialCountry={step.country?.code}
              searchInputPlaceholder={t('SEARCH_INPUT_PLACEHOLDER')}
              modalTopOffset={top}
              onChangeCountry={step.setCountry}
              onValidationStateChange={step.setPhoneValid}
            />
            <VelmoriTextInput
              {...input('birthdate', 'newEmail')}
              label={t('INPUT_BIRTHDAY')}
              placeholder={t('BIRTHDAY_PLACEHOLDER')}
              keyboardType="number-pad"
              maskType="custom"
              options={{ mask: '99/99/9999' }}
            />
            <VelmoriTextInput {...input('newEmail')} {...EMAIL_KEYBOARD} label={t('INPUT_NEXT_EMAIL')} />
          </>
        )}
        <InvalidFeedbackCard
          recoveryProcessData={recoveryProcessData}
          onValidationUnblocked={() => setRecoveryValidation(undefined)}
        />
      </View>
    </CustomKeyboardView>
  );
}

const styles = StyleSheet.create({ field: { marginTop: unit(2.5) } });
