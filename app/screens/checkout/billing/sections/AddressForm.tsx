import { useTranslation } from 'app/config/translations/useTranslation';
import { unit } from 'mobile-ui/grid/unit';
import { Select } from 'mobile-ui/inputs/Select';
import { VelmoriCheckbox } from 'mobile-ui/inputs/VelmoriCheckbox';
import { StyleSheet, View } from 'react-native';
import { MainButton } from '../../components/MainButton';
import { textsOf } from '../IBillingDataFormData';
import type { BillingModal } from '../useBillingDataModal';
import { BillingInput } from './BillingInput';
import { FormSection } from './FormSection';

export function AddressForm({ hook, testID }: { hook: BillingModal; testID: string }) {
  const t = useTranslation('CHECKOUT.BILLING_DATA');
  const isAbroad = hook.billingData.foreignAddress.value;
  const province = hook.billingData['address.province'];
  // The state that a lookup has found shows even when the list of states could not be loaded.
  const provinces =
    hook.provinces.length === 0 && province.value ? [{ label: province.value, value: province.value }] : hook.provinces;

  return (
    <FormSection title={t('ADDRESS_SESSION.TITLE')} subtitle={t('ADDRESS_SESSION.SUBTITLE')} testID={testID}>
      <VelmoriCheckbox
        label={t('FORM.NOT_IN_BRAZIL.LABEL')}
        forceCheck={isAbroad}
        onPress={() => hook.onForeignChangeHandler(!isAbroad, 'foreignAddress')}
      />
      <BillingInput
        hook={hook}
        entry="address.postalCode"
        {...hook.zipCodeMask}
        keyboardType="number-pad"
        autoComplete="postal-code"
        textContentType="postalCode"
        showErrorOnFocus
        message={hook.zipCodeLoading ? t('FORM.ZIPCODE.SEARCHING') : undefined}
        onChangeText={hook.onZIPCodeChange}
      />
      <BillingInput hook={hook} entry="address.address" />
      <View style={styles.row}>
        <View style={styles.number}>
          <BillingInput
            hook={hook}
            entry="address.number"
            autoComplete="street-address"
            textContentType="streetAddressLine1"
          />
        </View>
        <View style={styles.rest}>
          <BillingInput hook={hook} entry="address.additionalDetail" textContentType="streetAddressLine2" />
        </View>
      </View>
      <BillingInput
        hook={hook}
        entry="address.neighborhood"
        autoComplete="street-address"
        textContentType="sublocality"
      />
      <View style={styles.row}>
        <View style={styles.rest}>
          <BillingInput hook={hook} entry="address.city" textContentType="addressCity" />
        </View>
        <Select
          {...textsOf('address.province')}
          value={province.value}
          options={provinces}
          disabled={!province.enabled}
          doneText={t('FORM.PROVINCE.PICKER_DONE')}
          containerStyle={styles.province}
          onChangeValue={hook.onProvinceChange}
        />
      </View>
      <MainButton
        text={t('FORM.BUTTONS.COMPLETE')}
        disabled={hook.addressIsRequired}
        onPress={() => hook.submit('address')}
      />
    </FormSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: unit(1.5) },
  number: { width: unit(11) },
  province: { width: unit(13.5) },
  rest: { flex: 1 },
});
