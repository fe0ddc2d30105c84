import { actionTypes } from 'app/store/actionTypes';

export const AccountRecoveryActions = actionTypes(
  ['ON_ACCOUNT_IDENTITY_VALIDATED', 'CLEAN_ACCOUNT_RECOVERY'],
  'AccountRecoveryActions::',
);
