/*
 * Offers recovery of the existing account, or a sign-up that goes on without the fiscal id. The
 * duplicate record supplies both the destination and the params of the recovery, while the second
 * way is left to the parent's callback. Each button reports its click with the fiscal type before
 * it acts.
 */
import type { FiscalDuplicateError } from 'app/components/forms/FiscalDuplicateError';
import { signUpStepStyles } from 'app/components/step-layout/signUpStepStyles';
import { I18n } from 'app/config/translations/I18n';
import { useTranslation } from 'app/config/translations/useTranslation';
import { AccountRecoveryAT } from 'app/screens/auth/account-recovery/AccountRecoveryAT';
import { ButtonVariants } from 'mobile-ui/buttons/ButtonVariants';
import { PrimaryButton } from 'mobile-ui/buttons/PrimaryButton';
import { SecondaryButton } from 'mobile-ui/buttons/SecondaryButton';
import { LightThemeColors } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import type { FiscalType } from './FiscalEntries';
import { useNavigateAccountRecovery } from './useNavigateAccountRecovery';

interface IFooterFiscalDuplicateProps {
  /**
   * Has to be the mode in which the duplicate was found, since it selects which ids of the record
   * are passed on.
   */
  type: FiscalType;
  /** The record of what is typed now. */
  duplicate: FiscalDuplicateError;
  /**
   * The fiscal page passes skipFiscalStep, which clears the accepted fiscal id and moves on.
   */
  onCreateNewAccount: () => void;
}

/** The two ways on for somebody who cannot sign in to the account that has their fiscal id. */
export function FooterFiscalDuplicate({ type, duplicate, onCreateNewAccount }: IFooterFiscalDuplicateProps) {
  const t = useTranslation('WELCOME.FISCAL.ACTION_AFTER_DUPLICATE_FISCAL_ID_ERROR');
  const { accountEmail, recoveryAvailable, fiscalId, foreignFiscalId, country } = duplicate;
  const isForeign = type === 'FOREIGN_FISCAL_ID';
  // Only the identity of the current mode goes along: a foreign document travels with its country
  // in a nested object, a CPF stands alone.
  const identity = isForeign ? { foreignFiscalInformation: { foreignFiscalId, country } } : { fiscalId };
  // With `recoveryAvailable` false or undefined this opens the support route instead, with the
  // same params.
  const openRecovery = useNavigateAccountRecovery(recoveryAvailable, { accountEmail, ...identity });
  // Read through I18n with the full key, because `t` is bound to the texts of this footer and the
  // field labels lie outside them. The label is then filled into the first point of the note
  // below.
  const fiscalType = I18n.t(`WELCOME.FISCAL.FORM_FIELDS.${isForeign ? 'FOREIGN_ID' : 'CPF'}`);

  function retrieveAccount() {
    AccountRecoveryAT.clickOpenSupport({ from: type });
    openRecovery();
  }

  function createNewAccount() {
    AccountRecoveryAT.clickSkipFiscalStep({ from: type });
    onCreateNewAccount();
  }

  return (
    <View style={[signUpStepStyles.btnViewContent, styles.footer]}>
      <Text.Body2 align="center" style={signUpStepStyles.subtitleBold}>
        {t('NOT_HAVE_ACCESS')}
      </Text.Body2>
      <PrimaryButton
        text={t('RETRIEVE_ACCOUNT')}
        variant={ButtonVariants.Dark}
        style={styles.button}
        onPress={retrieveAccount}
      />
      <Text.Caption style={styles.note}>{t('RETRIEVE_ACCOUNT_HELPER')}</Text.Caption>
      <View style={[signUpStepStyles.row, styles.divider]}>
        <View style={styles.line} />
        <Text.Caption style={styles.note}>{t('OR')}</Text.Caption>
        <View style={styles.line} />
      </View>
      <SecondaryButton
        text={t('CREATE_NEW_ACCOUNT')}
        variant={ButtonVariants.Dark}
        style={styles.button}
        onPress={createNewAccount}
      />
      <Text.Caption style={styles.note}>
        {t('CREATE_NEW_ACCOUNT_POINTS.TEXT_1', { fiscalType })}
        {'\n'}
        {t('CREATE_NEW_ACCOUNT_POINTS.TEXT_2')}
      </Text.Caption>
    </View>
  );
}

/**
 * The buttons fill a narrow screen but stop growing at the maximum width, where the footer keeps
 * them centred.
 */
const styles = StyleSheet.create({
  footer: { alignItems: 'center', gap: unit(1), paddingTop: unit(3), paddingBottom: unit(2) },
  button: { width: '100%', maxWidth: unit(48), paddingHorizontal: 0 },
  note: { textAlign: 'center', color: LightThemeColors.Text.MediumGray },
  divider: { gap: unit(1), marginVertical: unit(0.5) },
  line: { width: unit(6), height: 1, backgroundColor: LightThemeColors.Border },
});
