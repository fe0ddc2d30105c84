import type { FiscalDuplicateError, FiscalDuplicateErrors } from 'app/components/forms/FiscalDuplicateError';
import type { FiscalEntries } from './FiscalEntries';

/** The server's record of the other account that has the fiscal id which is typed now, in this mode. */
export function findDuplicate(
  duplicates: FiscalDuplicateErrors,
  { fiscalId, country, foreignFiscalId }: FiscalEntries,
  isForeign: boolean,
): FiscalDuplicateError | undefined {
  const { DuplicateClientFiscalId: cpf, DuplicateClientForeignFiscalId: foreign } = duplicates;
  if (!isForeign) return cpf?.fiscalId === fiscalId ? cpf : undefined;

  const isSame = foreign?.country === country && foreign.foreignFiscalId === foreignFiscalId;
  return isSame && country && foreignFiscalId ? foreign : undefined;
}
