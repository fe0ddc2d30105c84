/** The account that already holds a fiscal id, as far as the server describes it. */
export interface FiscalIdHolder {
  userId?: string;
  maskedEmail?: string;
  isActive?: boolean;
}

export interface FiscalDuplicateError {
  message: string;
  /** For a CPF. */
  data?: FiscalIdHolder;
  /** With its mask. */
  fiscalId?: string;
  /** For a foreign fiscal id. */
  foreignFiscalId?: string;
  country?: string;
  /** Only the check before a sign-up tells these two. */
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
