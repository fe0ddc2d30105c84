import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import type { AccountRecoveryActionCreator } from './AccountRecoveryActionCreator';
import { AccountRecoveryActions } from './AccountRecoveryActions';
import type { AccountRecoveryProgress } from './AccountRecoveryProgress';

export interface AccountRecoveryState {
  /** There from the validated phone code until the recovery ends, so that a restart resumes at the new password. */
  data?: AccountRecoveryProgress;
}

type Handled = ActionOf<typeof AccountRecoveryActionCreator>;

const initialState: AccountRecoveryState = {};

export const accountRecoveryReducer = createReducer<AccountRecoveryState, Handled>(initialState, {
  [AccountRecoveryActions.ON_ACCOUNT_IDENTITY_VALIDATED]: (_state, { payload }) => payload,
  [AccountRecoveryActions.CLEAN_ACCOUNT_RECOVERY]: () => initialState,
});
