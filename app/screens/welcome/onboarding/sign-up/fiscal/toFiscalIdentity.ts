import { validateByField } from 'app/components/forms/validators';
import { LocaleService } from 'app/services/locale/LocaleService';
import type { FiscalIdentity } from 'app/services/sdk/services/CustomerService';
import type { FiscalEntries } from './FiscalEntries';

/** The entries of one mode as the servers take them, or nothing while they are not valid. */
export function toFiscalIdentity(entries: FiscalEntries, isForeign: boolean): FiscalIdentity | undefined {
  const { fiscalId, country, foreignFiscalId } = entries;
  const isValid = (field: keyof FiscalEntries) => !validateByField(field, entries[field]);

  if (!isForeign) return isValid('fiscalId') ? { fiscalId: LocaleService.removeMask(fiscalId) } : undefined;
  if (!isValid('country') || !isValid('foreignFiscalId')) return undefined;
  return { foreignFiscalInformation: { country, foreignFiscalId } };
}
