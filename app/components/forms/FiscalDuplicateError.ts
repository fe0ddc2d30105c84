/** The account that already holds a fiscal id, as far as the server describes it. */
export interface FiscalIdHolder {
  userId?: string;
  maskedEmail?: string;
  isActive?: boolean;
}

export interface FiscalDuplicateError {
  message: string;
  /** Only for a CPF: the account that holds it. */
  data?: FiscalIdHolder;
  /** The CPF, with its mask. */
  fiscalId?: string;
  /** Only for a foreign fiscal id, like `country`. */
  foreignFiscalId?: string;
  country?: string;
  /** Only the check before a sign-up gives this and `recoveryAvailable`. */
  accountEmail?: string;
  recoveryAvailable?: boolean;
}

export interface FiscalDuplicateErrors {
  DuplicateClientFiscalId?: FiscalDuplicateError;
  DuplicateClientForeignFiscalId?: FiscalDuplicateError;
}

export interface FiscalTransferErrors {
  DuplicateClientFiscalId?: FiscalDuplicateError & { email: string };
  EmailNotMatch?: { message: string };
}
