import { I18n } from 'app/config/translations/I18n';
import { useTranslation } from 'app/config/translations/useTranslation';
import { findCountryByCode } from 'mobile-ui/country/findCountryByCode';
import { SelectCountryInput } from 'mobile-ui/inputs/SelectCountryInput';
import { VelmoriCheckbox } from 'mobile-ui/inputs/VelmoriCheckbox';
import { MainButton } from '../../components/MainButton';
import { textsOf } from '../IBillingDataFormData';
import type { BillingModal } from '../useBillingDataModal';
import { BillingInput } from './BillingInput';
import { FiscalIdTooltipCard } from './FiscalIdTooltipCard';
import { FormSection } from './FormSection';

const NATIONALITY = 'foreignFiscalInformation.country';
const FOREIGN_ID = 'foreignFiscalInformation.foreignFiscalId';

export function FiscalIdForm({ hook }: { hook: BillingModal }) {
  const t = useTranslation('CHECKOUT.BILLING_DATA');
  const { billingData, duplicateFiscalId: duplicate, addressIsRequired } = hook;
  const isForeign = billingData.foreign.value;
  return (
    <FormSection title={t('FISCAL_ID_SESSION.TITLE')} subtitle={t('FISCAL_ID_SESSION.SUBTITLE')} testID="FiscalIdForm">
      <BillingInput
        hook={hook}
        entry="name"
        autoComplete="name"
        textContentType="name"
        autoCapitalize="words"
        message={I18n.t('UTILS.NAME_IS_SHARED')}
      />
      {!isForeign && (
        <BillingInput
          hook={hook}
          entry="fiscalId"
          {...hook.documentMask}
          keyboardType="number-pad"
          showErrorOnFocus
          error={duplicate?.fiscalId === billingData.fiscalId.value ? duplicate.message : undefined}
        />
      )}
      <VelmoriCheckbox
        label={t('FORM.I_AM_FOREIGN_PERSON.LABEL')}
        forceCheck={isForeign}
        onPress={() => hook.onForeignChangeHandler(!isForeign)}
      />
      {isForeign && <ForeignFields hook={hook} />}
      <MainButton
        text={t(addressIsRequired ? 'FORM.BUTTONS.NEXT' : 'FORM.BUTTONS.COMPLETE')}
        disabled={hook.fiscalIsRequired}
        testID={addressIsRequired ? 'btn_next' : 'btn_checkout'}
        onPress={() => hook.submit('fiscalId')}
      />
    </FormSection>
  );
}

function ForeignFields({ hook }: { hook: BillingModal }) {
  const t = useTranslation('CHECKOUT.BILLING_DATA');
  const duplicate = hook.profileUpdateErrors.DuplicateClientForeignFiscalId;
  const error = duplicate?.foreignFiscalId === hook.billingData[FOREIGN_ID].value ? duplicate.message : undefined;
  return (
    <>
      <SelectCountryInput
        {...textsOf(NATIONALITY)}
        initialCountry={findCountryByCode(hook.billingData[NATIONALITY].value)}
        searchInputPlaceholder={t('FORM.NATIONALITY.SEARCH_PLACEHOLDER')}
        filterCountries={['BR']}
        error={error}
        onChange={({ code }) => hook.onChangeTextHandler(NATIONALITY, code)}
      />
      <BillingInput hook={hook} entry={FOREIGN_ID} showErrorOnFocus error={error} />
      {duplicate && (
        <FiscalIdTooltipCard type="error" body={t('DUPLICATE_FOREIGN_FISCAL_ID.INFO')} onPress={hook.openSupport} />
      )}
    </>
  );
}
