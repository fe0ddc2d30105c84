/** The server's codes for a refused change of the fiscal id. */
export const ProfileErrorNames = {
  EmailNotMatch: 'EmailNotMatch',
  DuplicateClientFiscalId: 'DuplicateClientFiscalId',
  DuplicateClientForeignFiscalId: 'DuplicateClientForeignFiscalId',
} as const;
