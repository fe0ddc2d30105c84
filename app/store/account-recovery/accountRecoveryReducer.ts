import type { ActionOf } from 'app/store/ActionOf';
import { AccountActions } from 'app/store/account/AccountActions';
import type { LoginActionCreators, SignupActionCreators } from 'app/store/account/accountActionCreators';
import { createReducer } from 'app/store/createReducer';
import type { AccountRecoveryActionCreator } from './AccountRecoveryActionCreator';
import { AccountRecoveryActions } from './AccountRecoveryActions';
import type { AccountRecoveryProgress } from './AccountRecoveryProgress';

export interface AccountRecoveryState {
  /** There from the validated phone code until the recovery ends, so that a restart resumes at the new password. */
  data?: AccountRecoveryProgress;
}

type Handled =
  | ActionOf<typeof AccountRecoveryActionCreator>
  | ReturnType<typeof LoginActionCreators.success | typeof SignupActionCreators.registerSuccess>;

const initialState: AccountRecoveryState = {};

export const accountRecoveryReducer = createReducer<AccountRecoveryState, Handled>(initialState, {
  [AccountRecoveryActions.ON_ACCOUNT_IDENTITY_VALIDATED]: (_state, { payload }) => payload,
  [AccountRecoveryActions.CLEAN_ACCOUNT_RECOVERY]: () => initialState,
  // Whoever comes in with a password of their own, or with a new account, has no other to recover.
  [AccountActions.LOG_IN_SUCCESS]: () => initialState,
  [AccountActions.REGISTER_SUCCESS]: () => initialState,
});
