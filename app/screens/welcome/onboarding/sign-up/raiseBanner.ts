import { errorCodeOf } from 'app/services/session/errorCodeOf';
import { SignInEnded } from 'app/services/session/SignIns';
import type { AppThunk } from 'app/store/AppThunk';
import { LoginActionCreators } from 'app/store/account/accountActionCreators';
import { sessionSelector } from 'app/store/account/accountSelectors';

/** Shows the app's banner after a failed sign-up, when no field of the form can show the reason. */
export function raiseBanner(error: unknown): AppThunk {
  return (dispatch, getState) => {
    // Another sign-in has overtaken this sign-up. That is no failure, and the other's loading has to go on.
    if (error instanceof SignInEnded) return;
    // A session that could not start has reported that by itself.
    if (sessionSelector(getState()).error !== error) dispatch(LoginActionCreators.failure(error, errorCodeOf(error)));
  };
}
