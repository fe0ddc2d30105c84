import { AccountRecoveryActions } from './AccountRecoveryActions';
import type { AccountRecoveryProgress } from './AccountRecoveryProgress';

export const AccountRecoveryActionCreator = {
  onAccountIdentityValidated: (data?: AccountRecoveryProgress) => ({
    type: AccountRecoveryActions.ON_ACCOUNT_IDENTITY_VALIDATED,
    payload: { data },
  }),
  cleanAccountRecovery: () => ({ type: AccountRecoveryActions.CLEAN_ACCOUNT_RECOVERY }),
};
