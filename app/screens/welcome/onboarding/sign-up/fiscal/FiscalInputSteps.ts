/**
 * Names the two fiscal inputs by their keys in FiscalEntries.
 */
export const FiscalInputSteps = {
  FiscalId: 'fiscalId',
  ForeignFiscalId: 'foreignFiscalId',
} as const;
