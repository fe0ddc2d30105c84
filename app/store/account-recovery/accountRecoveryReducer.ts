import type { ActionOf } from 'app/store/ActionOf';
import { AccountActions } from 'app/store/account/AccountActions';
import type { LoginActionCreators, SignupActionCreators } from 'app/store/account/accountActionCreators';
import { createReducer } from 'app/store/createReducer';
import type { AccountRecoveryActionCreator } from './AccountRecoveryActionCreator';
import { AccountRecoveryActions } from './AccountRecoveryActions';
import type { AccountRecoveryProgress } from './AccountRecoveryProgress';

export interface AccountRecoveryState {
  /** Kept once the phone's code is validated: after a restart of the app, the user goes on with the new password. */
  data?: AccountRecoveryProgress;
}

type Handled =
  | ActionOf<typeof AccountRecoveryActionCreator>
  | ReturnType<typeof LoginActionCreators.success | typeof SignupActionCreators.registerSuccess>;

const initialState: AccountRecoveryState = {};

export const accountRecoveryReducer = createReducer<AccountRecoveryState, Handled>(initialState, {
  [AccountRecoveryActions.ON_ACCOUNT_IDENTITY_VALIDATED]: (_state, { payload }) => payload,
  [AccountRecoveryActions.CLEAN_ACCOUNT_RECOVERY]: () => initialState,
  // Somebody who has signed in or signed up has no account left to recover.
  [AccountActions.LOG_IN_SUCCESS]: () => initialState,
  [AccountActions.REGISTER_SUCCESS]: () => initialState,
});
