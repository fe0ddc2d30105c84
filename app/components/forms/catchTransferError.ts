import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { I18n } from 'app/config/translations/I18n';
import { describeFiscalId } from './describeFiscalId';
import type { FiscalTransferErrors } from './FiscalDuplicateError';
import { ProfileErrorNames } from './ProfileErrorNames';

/** Asks for a CPF that the account `userId` holds. That account's e-mail address is the proof. */
export interface FiscalIdTransfer {
  userId: string;
  email: string;
  fiscalId?: string;
}

interface RefusedTransfer {
  error: unknown;
  requestData: FiscalIdTransfer;
}

/** Turns any failure of a transfer into exactly one error, with a text to show. */
export function catchTransferError({ error, requestData }: RefusedTransfer): FiscalTransferErrors {
  const refusal = error instanceof HttpRequestError ? error.json : undefined;
  const message = refusal?.messageI18n;

  if (message && refusal.message === ProfileErrorNames.DuplicateClientFiscalId) {
    const { fiscalId, email } = requestData;
    return { DuplicateClientFiscalId: { message, email, ...describeFiscalId(fiscalId, refusal) } };
  }
  if (message && refusal.message === ProfileErrorNames.EmailNotMatch) return { EmailNotMatch: { message } };
  return { EmailNotMatch: { message: I18n.t('UTILS.ERROR_UNKNOWN') } };
}
