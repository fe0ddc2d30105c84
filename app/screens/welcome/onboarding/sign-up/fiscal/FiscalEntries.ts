/** What was typed on the first page. The entries of the mode that is not chosen are kept, but never sent. */
export type FiscalEntries = {
  /** The CPF, with its mask. */
  fiscalId: string;
  /** The code of the nationality. */
  country: string;
  foreignFiscalId: string;
};

/** The mode, as texts and trackers name it. */
export type FiscalType = 'FISCAL_ID' | 'FOREIGN_FISCAL_ID';
