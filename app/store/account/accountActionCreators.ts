import type { AccountProfile } from 'app/services/account/AccountProfile';
import type { SessionUser } from 'app/services/session/SessionUser';
import { AccountActions } from './AccountActions';
import type { SessionState } from './AccountState';

export const ProfileActionCreators = {
  getAccountData: (profile: AccountProfile) => ({ type: AccountActions.GET_ACCOUNT_DATA_SUCCESS, payload: profile }),
  updateAccountData: (profile: AccountProfile) => ({
    type: AccountActions.UPDATE_ACCOUNT_DATA_SUCCESS,
    payload: profile,
  }),
  activateContact: (contactId: string) => ({
    type: AccountActions.ACTIVATE_CONTACT_ID,
    activateContactId: { contactId },
  }),
};

export const LoginActionCreators = {
  request: () => ({ type: AccountActions.LOG_IN_REQUEST, payload: {} }),
  success: (user: SessionUser) => ({ type: AccountActions.LOG_IN_SUCCESS, payload: user }),
  failure: (error: unknown, errorCode?: string) => ({
    type: AccountActions.LOG_IN_FAILURE,
    payload: {},
    error,
    errorCode,
  }),
  /** A failure that carries no error, and so raises no banner. */
  requestFailure: () => ({ type: AccountActions.LOG_IN_REQUEST_FAILURE, payload: {} }),
  invalidCredentials: (errorCode?: string) => ({
    type: AccountActions.INVALID_LOGIN_CREDENTIALS,
    payload: {},
    errorCode,
  }),
};

export const SignupActionCreators = {
  /** Despite its name, it takes the flag away. */
  flagNewAccount: () => ({ type: AccountActions.RESTORE_NEW_ACCOUNT_FLAG, payload: {} }),
  registerSuccess: (user: SessionUser) => ({ type: AccountActions.REGISTER_SUCCESS, payload: user }),
  alreadyExists: () => ({ type: AccountActions.SIGNUP_EMAIL_ALREADY_EXISTS, payload: {} }),
};

export const SessionActionCreators = {
  restoreRequest: () => ({ type: AccountActions.RESTORE_SESSION_REQUEST, payload: {} }),
  restoreSuccess: (user?: SessionUser) => ({ type: AccountActions.RESTORE_SESSION_SUCCESS, payload: user }),
  restoreFailure: (error: unknown) => ({ type: AccountActions.RESTORE_SESSION_FAILURE, payload: {}, error }),
  refreshSuccess: (fields: Partial<SessionState>) => ({
    type: AccountActions.REFRESH_SESSION_SUCCESS,
    payload: fields,
  }),
};

export const LogoutActionCreators = {
  request: () => ({ type: AccountActions.LOG_OUT_CLEANUP_REQUEST, payload: {} }),
  success: () => ({ type: AccountActions.LOG_OUT_CLEANUP_SUCCESS, payload: {} }),
  failure: (error: unknown) => ({ type: AccountActions.LOG_OUT_CLEANUP_FAILURE, payload: {}, error }),
};
