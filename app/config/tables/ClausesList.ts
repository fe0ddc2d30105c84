import { deleteAccountClauses } from 'app/config/translations/early/deleteAccountClauses';

export type DeleteAccountClause =
  | { type: 'text'; value: string }
  | { type: 'link'; label: string; link?: string; accessibilityLabel?: string }
  | { type: 'multiple'; values?: DeleteAccountClause[] };

/** What the user reads before deleting the account. The parts of a "multiple" clause are shown in bold. */
export const ClausesList: { data?: DeleteAccountClause[] } = {
  data: [
    { type: 'text', value: deleteAccountClauses.FIRST_INFO_CLAUSE },
    { type: 'text', value: deleteAccountClauses.SECOND_INFO_CLAUSE },
    { type: 'text', value: deleteAccountClauses.THIRD_INFO_CLAUSE },
    { type: 'multiple', values: [{ type: 'text', value: deleteAccountClauses.FOURTH_INFO_CLAUSE }] },
  ],
};
