import { getErrorMessage } from 'app/components/forms/getErrorMessage';
import { CustomKeyboardView } from 'app/components/step-layout/CustomKeyboardView';
import { StepHeading } from 'app/components/step-layout/StepHeading';
import { signUpStepStyles } from 'app/components/step-layout/signUpStepStyles';
import { MIN_BIRTHDAY_LENGTH } from 'app/config/account/accountFormRules';
import { I18n } from 'app/config/translations/I18n';
import { useTranslation } from 'app/config/translations/useTranslation';
import { PersonalDataSteps } from 'app/screens/welcome/onboarding/flows/WelcomeSteps';
import { useStepArrival } from 'app/screens/welcome/onboarding/useStepArrival';
import { StringUtils } from 'app/utils/StringUtils';
import { unit } from 'mobile-ui/grid/unit';
import { FormErrorTextMessage } from 'mobile-ui/inputs/FormErrorTextMessage';
import { VelmoriTextInput } from 'mobile-ui/inputs/VelmoriTextInput';
import { StyleSheet, View } from 'react-native';
import { useBirthdateFields } from './useBirthdateFields';
import { usePersonalDataInput } from './usePersonalDataInput';

const TEXT_KEYS = { day: 'DAY', month: 'MONTH', year: 'YEAR' } as const;

export function PersonalDataBirthdate() {
  const t = useTranslation('WELCOME.PERSONAL_DATA.BIRTHDATE');
  const step = usePersonalDataInput(PersonalDataSteps.Birthdate);
  const { fields, focusFirstOpenField } = useBirthdateFields(
    step.birthdateParts,
    step.setBirthdateParts,
    step.onSubmit,
  );
  useStepArrival(PersonalDataSteps.Birthdate, focusFirstOpenField);

  // A date that is still being typed is not wrong yet.
  const isComplete = step.birthdate.length === MIN_BIRTHDAY_LENGTH;
  const dateError = isComplete ? getErrorMessage('personalData', step.errors, 'birthdate') : undefined;
  const message = dateError ?? step.saveError;

  return (
    <CustomKeyboardView {...step.page} disabled={Boolean(step.errors.birthdate)} testID={step.testIDs.container}>
      <View style={signUpStepStyles.content}>
        <StepHeading title={t('TITLE')} subtitle={t('SUBTITLE')} />
        <View style={styles.row}>
          {fields.map(({ part, input }) => (
            <VelmoriTextInput
              key={part}
              {...input}
              label={StringUtils.capitalize(I18n.t(`DATES.${TEXT_KEYS[part]}`))}
              placeholder={I18n.t(`DATES_FORMAT.${TEXT_KEYS[part]}`)}
              keyboardType="number-pad"
              textContentType="none"
              autoCapitalize="none"
              returnKeyType="next"
              blurOnSubmit={false}
              error={Boolean(dateError)}
              showErrorOnFocus
              disableErrorMessage
              disabled={step.isLoading}
              containerStyle={[styles.field, part === 'year' && styles.year]}
              testID={`birthdate-input-${part}`}
            />
          ))}
        </View>
        {message && <FormErrorTextMessage message={message} />}
      </View>
    </CustomKeyboardView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: unit(2), marginTop: unit(4.5) },
  field: { flex: 1, maxWidth: 335 },
  year: { flex: 1.7 },
});
