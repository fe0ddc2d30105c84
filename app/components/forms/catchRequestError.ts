import { HttpRequestError } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { I18n } from 'app/config/translations/I18n';
import type { ForeignFiscalInformation } from 'app/services/account/AccountProfile';
import type { FiscalIdPreCheck } from 'app/services/sdk/services/CustomerService';
import { describeFiscalId } from './describeFiscalId';
import type { FiscalDuplicateErrors } from './FiscalDuplicateError';
import { ProfileErrorNames } from './ProfileErrorNames';

interface RefusedRequest {
  prevErrors?: FiscalDuplicateErrors;
  error?: unknown;
  requestData: { fiscalId?: string; foreignFiscalInformation?: ForeignFiscalInformation };
  signupPreCheck?: FiscalIdPreCheck;
}

/** Adds an error to the previous ones if the server says that a fiscal id is taken. Other refusals add nothing. */
export function catchRequestError({
  prevErrors = {},
  error,
  requestData,
  signupPreCheck,
}: RefusedRequest): FiscalDuplicateErrors {
  const refusal = error instanceof HttpRequestError ? error.json : undefined;
  const recovery = {
    accountEmail: signupPreCheck?.reason?.accountEmail,
    recoveryAvailable: signupPreCheck?.recoveryAvailable,
  };

  switch (refusal?.message ?? signupPreCheck?.reason?.errorCode) {
    case ProfileErrorNames.DuplicateClientFiscalId:
      return {
        ...prevErrors,
        DuplicateClientFiscalId: {
          message: refusal?.messageI18n ?? I18n.t('CHECKOUT.BILLING_DATA.DUPLICATE_FISCAL_ID.FIELD_LABEL'),
          ...describeFiscalId(requestData.fiscalId, refusal),
          ...recovery,
        },
      };
    case ProfileErrorNames.DuplicateClientForeignFiscalId:
      return {
        ...prevErrors,
        DuplicateClientForeignFiscalId: {
          message: refusal?.messageI18n ?? I18n.t('CHECKOUT.BILLING_DATA.DUPLICATE_FOREIGN_FISCAL_ID.FIELD_LABEL'),
          foreignFiscalId: requestData.foreignFiscalInformation?.foreignFiscalId ?? '',
          country: requestData.foreignFiscalInformation?.country ?? '',
          ...recovery,
        },
      };
    default:
      return prevErrors;
  }
}
