import { CustomKeyboardView } from 'app/components/step-layout/CustomKeyboardView';
import { StepHeading } from 'app/components/step-layout/StepHeading';
import { signUpStepStyles } from 'app/components/step-layout/signUpStepStyles';
import { I18n } from 'app/config/translations/I18n';
import { useTranslation } from 'app/config/translations/useTranslation';
import { unit } from 'mobile-ui/grid/unit';
import { VelmoriPasswordInput } from 'mobile-ui/inputs/VelmoriPasswordInput';
import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useUpdatePasswordStep } from './useUpdatePasswordStep';

export function UpdatePasswordStep() {
  const t = useTranslation('ACCOUNT_RECOVERY.UPDATE_PASSWORD');
  const step = useUpdatePasswordStep();
  const confirmation = useRef<TextInput>(null);
  // Declared a one-time code, or iOS would offer to save the new password under the old e-mail.
  const look = { textContentType: 'oneTimeCode', showErrorOnFocus: true, containerStyle: styles.field } as const;

  return (
    <CustomKeyboardView
      btnText={I18n.t('ACCOUNT_RECOVERY.RETRIEVE_ACCOUNT')}
      onPress={step.onSubmit}
      loading={step.loading}
      disabled={step.disabled}
      canSkipFlow={step.canLeave}
      skipText={t('LEAVE')}
      onPressSkip={step.leave}
    >
      <View style={signUpStepStyles.content}>
        <StepHeading title={t('TITLE')} subtitle={t('SUBTITLE')} />
        <VelmoriPasswordInput
          {...step.inputOf('password')}
          {...look}
          label={t('NEW_PASSWORD')}
          testID="new-password-input"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => confirmation.current?.focus()}
        />
        <VelmoriPasswordInput
          {...step.inputOf('confirmPassword')}
          {...look}
          ref={confirmation}
          label={t('CONFIRM_NEW_PASSWORD')}
          testID="confirm-new-password-input"
          returnKeyType="done"
          onSubmitEditing={() => step.onSubmit()}
        />
      </View>
    </CustomKeyboardView>
  );
}

const styles = StyleSheet.create({ field: { marginTop: unit(2.5) } });
