/*
 * Draws the inputs of both fiscal modes and shows those of the chosen one. Values, mode and
 * duplicate come from useFiscalStep, and each change goes straight back to it, so the only
 * judgement made here is whether a complete CPF is mistyped. A duplicate marks the fields of the
 * current mode and takes the mode checkbox away until the entry is changed.
 */
import { validateByField } from 'app/components/forms/validators';
import { useTranslation } from 'app/config/translations/useTranslation';
import { mask } from 'app/utils/mask';
import { LightThemeColors } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { INPUT_HEIGHT } from 'mobile-ui/inputs/inputConstants';
import { SelectCountryInput } from 'mobile-ui/inputs/SelectCountryInput';
import { VelmoriCheckbox } from 'mobile-ui/inputs/VelmoriCheckbox';
import { VelmoriTextInput } from 'mobile-ui/inputs/VelmoriTextInput';
import { StyleSheet, View } from 'react-native';
import type { useFiscalStep } from './useFiscalStep';

interface IFiscalFieldsProps {
  /**
   * Derived from the hook, so a change to what it returns is type-checked here too.
   */
  fiscal: ReturnType<typeof useFiscalStep>;
  inputTestID: string;
}

/**
 * Given to the country list as its filter: this mode is for people without a CPF.
 */
const COUNTRIES_WITH_CPF = ['BR'];
const CPF_DIGITS = 11;

export function FiscalFields({ fiscal, inputTestID }: IFiscalFieldsProps) {
  const t = useTranslation('WELCOME.FISCAL.FORM_FIELDS');
  const { isForeign, duplicate, onChangeText } = fiscal;
  // Shared by both text inputs. The CPF input sets `error` again after the spread, so its own
  // message for a mistyped number comes before that of the duplicate.
  const inputProps = {
    error: duplicate?.message,
    showErrorOnFocus: true,
    autoCorrect: false,
    blurOnSubmit: false,
    onSubmitEditing: fiscal.onSubmit,
    testID: inputTestID,
  };

  return (
    <View style={styles.fields}>
      <VelmoriTextInput
        {...inputProps}
        hide={isForeign}
        label={t('CPF')}
        error={isMistypedCpf(fiscal.fiscalId) ? t('CPF_INVALID') : duplicate?.message}
        maskType="cpf"
        returnKeyType="next"
        value={fiscal.fiscalId}
        onChangeText={(value) => onChangeText('fiscalId', value)}
      />
      {!duplicate && (
        <VelmoriCheckbox
          label={t('FOREIGN')}
          forceCheck={isForeign}
          testID="FiscalStepForm-Foreign"
          onPress={fiscal.onChangeForeign}
        />
      )}
      <SelectCountryInput
        hide={!isForeign}
        label={t('NATIONALITY')}
        placeholder={t('COUNTRY')}
        searchInputPlaceholder={t('SEARCH_INPUT_COUNTRY')}
        filterCountries={COUNTRIES_WITH_CPF}
        // Marked only: the reason stands once, under the number.
        error={Boolean(duplicate)}
        buttonStyle={[styles.country, !duplicate && styles.countryAtRest]}
        onChange={({ code }) => onChangeText('country', code)}
      />
      <VelmoriTextInput
        {...inputProps}
        hide={!isForeign}
        label={t('FOREIGN_ID')}
        returnKeyType="done"
        value={fiscal.foreignFiscalId}
        onChangeText={(value) => onChangeText('foreignFiscalId', value)}
      />
    </View>
  );
}

/** A number that is still being typed is not wrong yet. */
function isMistypedCpf(text: string): boolean {
  // Ten digits give false whatever they are; with the eleventh the validator decides. The mask's
  // dots and dash don't count.
  return mask.digits(text).length === CPF_DIGITS && Boolean(validateByField('fiscalId', text));
}

const styles = StyleSheet.create({
  fields: { marginTop: unit(3), gap: unit(3) },
  // Like the text input below it.
  country: { height: INPUT_HEIGHT, paddingHorizontal: unit(2) },
  countryAtRest: { borderColor: LightThemeColors.Border },
});
