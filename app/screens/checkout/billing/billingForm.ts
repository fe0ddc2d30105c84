import { EMAIL_REGEX } from 'app/config/account/accountFormRules';
import { CountryLowerCase } from 'app/config/account/countries';
import type { AccountProfile } from 'app/services/account/AccountProfile';
import { LocaleService } from 'app/services/locale/LocaleService';
import {
  type CheckboxKey,
  type FormChanges,
  type IBillingDataFormData,
  TEXT_GROUPS,
  type TextKey,
} from './IBillingDataFormData';
import { validateInput } from './validateInput';

const TEXT_KEYS = Object.keys(TEXT_GROUPS) as TextKey[];
const ADDRESS_KEYS = TEXT_KEYS.filter((key) => key.startsWith('address.'));

export function defineInitialData(profile?: Partial<AccountProfile>): IBillingDataFormData {
  const country = (profile?.country || CountryLowerCase.Brazil).toLowerCase();
  const values: Record<TextKey, string | null | undefined> = {
    name: profile?.displayName,
    // Without its mask a CNPJ would be checked as a CPF.
    fiscalId: profile?.fiscalId && LocaleService.applyMask(profile.fiscalId),
    'recoverFiscalId.email': '',
    'foreignFiscalInformation.country': profile?.foreignFiscalInformation?.country,
    'foreignFiscalInformation.foreignFiscalId': profile?.foreignFiscalInformation?.foreignFiscalId,
    'address.postalCode': profile?.postalCode,
    'address.address': profile?.address,
    'address.number': profile?.addressNumber,
    'address.additionalDetail': profile?.addressComplement,
    'address.neighborhood': profile?.neighborhood,
    'address.city': profile?.city,
    'address.province': profile?.state,
    'address.country': country,
    'address.ibgeCode': profile?.ibgeCode,
  };
  const entries = TEXT_KEYS.map((key) => {
    const value = String(values[key] ?? '');
    return [key, { value, valid: true, enabled: true, ...(value && validateInput(key, value, country)) }];
  });
  const unticked = { value: false, valid: true, enabled: true };
  const form = { ...Object.fromEntries(entries), foreign: unticked, foreignAddress: unticked };
  const withPerson = withCheckbox(form, 'foreign', profile?.foreign === true);
  return withCheckbox(withPerson, 'foreignAddress', profile?.foreignAddress === true);
}

export function withChanges(form: IBillingDataFormData, changes: FormChanges): IBillingDataFormData {
  const keys = Object.keys(changes) as (keyof FormChanges)[];
  return { ...form, ...Object.fromEntries(keys.map((key) => [key, { ...form[key], ...changes[key] }])) };
}

/** Each check-box switches its own group of entries on or off. */
export function withCheckbox(form: IBillingDataFormData, key: CheckboxKey, value: boolean): IBillingDataFormData {
  if (key === 'foreignAddress') {
    const address = Object.fromEntries(ADDRESS_KEYS.map((each) => [each, { enabled: !value }]));
    return withChanges(form, { ...address, foreignAddress: { value } });
  }
  return withChanges(form, {
    foreign: { value },
    fiscalId: { enabled: !value },
    'foreignFiscalInformation.country': { enabled: value },
    'foreignFiscalInformation.foreignFiscalId': { enabled: value },
  });
}

/** The two steps of the form. Each is saved on its own. */
const STEPS: (keyof IBillingDataFormData)[][] = [
  ['foreign', 'name', 'fiscalId', 'foreignFiscalInformation.country', 'foreignFiscalInformation.foreignFiscalId'],
  ['foreignAddress', ...ADDRESS_KEYS],
];

/** The form for a profile that has changed. Entries that were typed and not yet saved stay. */
export function withProfile(
  form: IBillingDataFormData,
  former: Partial<AccountProfile> | undefined,
  profile: Partial<AccountProfile> | undefined,
): IBillingDataFormData {
  const stored = defineInitialData(profile);
  const known = [defineInitialData(former), stored];
  const isTyped = (step: (typeof STEPS)[number]) =>
    known.every((data) => step.some((key) => form[key].value !== data[key].value));
  const typed = STEPS.filter(isTyped).flat();
  return { ...stored, ...Object.fromEntries(typed.map((key) => [key, form[key]])) };
}

/** Fills in the address that a lookup has found, except what was typed since it began, with the form as `asked`. */
export function withFoundAddress(form: IBillingDataFormData, found: FormChanges, asked: IBillingDataFormData) {
  const typed = (['address.address', 'address.neighborhood'] as const).filter(
    (key) => form[key].value !== asked[key].value,
  );
  return withChanges(form, { ...found, ...Object.fromEntries(typed.map((key) => [key, {}])) });
}

/** What the form still asks for. */
export function formValidateRequiredValues(form: IBillingDataFormData) {
  const isComplete = (key: TextKey) => form[key].valid && form[key].value !== '';
  const document: TextKey[] = form.foreign.value
    ? ['foreignFiscalInformation.country', 'foreignFiscalInformation.foreignFiscalId']
    : ['fiscalId'];
  const address = ADDRESS_KEYS.filter((key) => key !== 'address.additionalDetail');
  return {
    fiscalIsRequired: !(isComplete('name') && document.every(isComplete)),
    addressIsRequired: !form.foreignAddress.value && !address.every(isComplete),
  };
}

export function recoverFormValidateRequiredValues(isDuplicateVisible: boolean, email: string): boolean {
  return !(isDuplicateVisible && EMAIL_REGEX.test(email));
}

export function toFiscalChanges(form: IBillingDataFormData): Partial<AccountProfile> {
  const displayName = form.name.value;
  if (!form.foreign.value)
    return { displayName, fiscalId: LocaleService.removeMask(form.fiscalId.value), foreign: false };
  const country = form['foreignFiscalInformation.country'].value;
  const foreignFiscalId = form['foreignFiscalInformation.foreignFiscalId'].value;
  return { foreign: true, displayName, foreignFiscalInformation: { country, foreignFiscalId } };
}

export function toAddressChanges(form: IBillingDataFormData): Partial<AccountProfile> {
  if (form.foreignAddress.value) return { foreignAddress: true };
  return {
    foreignAddress: false,
    postalCode: form['address.postalCode'].value,
    address: form['address.address'].value,
    addressNumber: form['address.number'].value,
    addressComplement: form['address.additionalDetail'].value || undefined,
    neighborhood: form['address.neighborhood'].value,
    city: form['address.city'].value,
    state: form['address.province'].value,
    ibgeCode: form['address.ibgeCode'].value,
  };
}
