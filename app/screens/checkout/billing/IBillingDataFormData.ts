import { checkoutTranslation } from '../checkoutTranslation';

export interface ItemData<Value = string> {
  value: Value;
  /** False only once a check has found the value wrong. */
  valid: boolean;
  enabled: boolean;
  error?: string;
}

/** The entries that hold a text, each with the group of its label and its errors. */
export const TEXT_GROUPS = {
  name: 'NAME',
  fiscalId: 'FISCAL_ID',
  'recoverFiscalId.email': 'EMAIL',
  'foreignFiscalInformation.country': 'NATIONALITY',
  'foreignFiscalInformation.foreignFiscalId': 'FISCAL_IDENTIFICATION',
  'address.postalCode': 'ZIPCODE',
  'address.address': 'ADDRESS',
  'address.number': 'NUMBER',
  'address.additionalDetail': 'ADDITIONAL_DETAIL',
  'address.neighborhood': 'NEIGHBORHOOD',
  'address.city': 'CITY',
  'address.province': 'PROVINCE',
  // These two are never shown. The municipality's code comes from the lookup of the postal code.
  'address.country': 'COUNTRY',
  'address.ibgeCode': 'ZIPCODE',
} as const;

export type TextKey = keyof typeof TEXT_GROUPS;
export type CheckboxKey = 'foreign' | 'foreignAddress';
export type IBillingDataFormData = Record<TextKey, ItemData> & Record<CheckboxKey, ItemData<boolean>>;
export type FormChanges = { [Key in keyof IBillingDataFormData]?: Partial<IBillingDataFormData[Key]> };

export function textsOf(key: TextKey): { label: string; placeholder?: string } {
  const group: string = TEXT_GROUPS[key];
  return {
    label: checkoutTranslation(`BILLING_DATA.FORM.${group}.LABEL`),
    placeholder: key === 'name' ? undefined : checkoutTranslation(`BILLING_DATA.FORM.${group}.PLACEHOLDER`),
  };
}
