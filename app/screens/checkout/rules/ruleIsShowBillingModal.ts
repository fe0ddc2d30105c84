import type { AccountProfile } from 'app/services/account/AccountProfile';

const ADDRESS_FIELDS = ['postalCode', 'address', 'addressNumber', 'neighborhood', 'city', 'state', 'ibgeCode'] as const;

/** Whether the profile lacks something that the invoice needs. */
export function ruleIsShowBillingModal(profile: AccountProfile | undefined): boolean {
  if (!profile) return true;
  const { displayName, fiscalId, foreignFiscalInformation: foreign } = profile;
  const hasFullName = String(displayName ?? '').includes(' ');
  const hasDocument = foreign ? foreign.country && foreign.foreignFiscalId : fiscalId;
  const hasAddress = profile.foreignAddress || ADDRESS_FIELDS.every((field) => profile[field]);
  return !(hasFullName && hasDocument && hasAddress);
}
