import { errorCodeOf } from 'app/services/session/errorCodeOf';
import type { SessionUser } from 'app/services/session/SessionUser';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import type { AppThunk } from 'app/store/AppThunk';
import { LoginActionCreators, SignupActionCreators } from 'app/store/account/accountActionCreators';
import type { OnSessionError, OnSessionStarted } from './SessionCallbacks';
import { triggerNewSessionTasks } from './triggerNewSessionTasks';

/** Starts the session of a user whom the identity provider has already signed in. */
export function startSessionManually(
  user: SessionUser,
  onSuccess?: OnSessionStarted,
  onError?: OnSessionError,
  isSignup = false,
): AppThunk<Promise<void>> {
  return async (dispatch) => {
    try {
      await VelmoriApiAdapter.startSessionManually(user);
      dispatch(isSignup ? SignupActionCreators.registerSuccess(user) : LoginActionCreators.success(user));
      await dispatch(triggerNewSessionTasks(user, isSignup));
    } catch (error) {
      dispatch(LoginActionCreators.failure(error, errorCodeOf(error)));
      return onError?.(error);
    }
    onSuccess?.(user);
  };
}
