import type { SessionUser } from 'app/services/session/SessionUser';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import type { AppThunk } from 'app/store/AppThunk';
import { LoginActionCreators, SignupActionCreators } from 'app/store/account/accountActionCreators';
import { triggerNewSessionTasks } from './triggerNewSessionTasks';

/** Starts the session of a user whom the identity provider has already signed in. A failure goes to the caller. */
export function startSessionManually(user: SessionUser, isSignup = false): AppThunk<Promise<void>> {
  return async (dispatch) => {
    await VelmoriApiAdapter.startSessionManually(user);
    dispatch(isSignup ? SignupActionCreators.registerSuccess(user) : LoginActionCreators.success(user));
    await dispatch(triggerNewSessionTasks(user, isSignup));
  };
}
