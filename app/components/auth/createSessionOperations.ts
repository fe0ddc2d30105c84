import type { SignUpData } from 'app/services/account/SignUpData';
import type { SessionUser } from 'app/services/session/SessionUser';
import type { AskProvider } from 'app/services/session/SignIns';
import type { AppDispatch } from 'app/store/AppThunk';
import { logIn, postLogInWithCustomMethod } from 'app/store/account/thunks/signInThunks';
import { signOut } from 'app/store/account/thunks/signOut';
import { signUp } from 'app/store/account/thunks/signUp';

/** Signing up, in and out as promises. If the person leaves the screen of a sign-in, its promise never settles. */
export function createSessionOperations(dispatch: AppDispatch) {
  return {
    /** With `silent`, a failure dispatches nothing: the caller has to end the session's loading. */
    signUp: (email: string, password: string, data: Omit<SignUpData, 'email' | 'password'>, silent = false) =>
      new Promise<SessionUser>((resolve, reject) => {
        dispatch(signUp({ ...data, email, password }, resolve, reject, silent));
      }),

    /** With `silent`, a failure raises no banner: the caller tells the user. */
    logIn: (email: string, password: string, silent = false) =>
      new Promise<SessionUser>((resolve, reject) => dispatch(logIn(email, password, resolve, reject, silent))),

    /** Signs in through `askProvider`, which asks the identity provider, by a text-message code. */
    postLogInWithCustomMethod: (method: string, askProvider: AskProvider) =>
      new Promise<SessionUser>((resolve, reject) =>
        dispatch(postLogInWithCustomMethod(method, askProvider, resolve, reject)),
      ),

    logout: () => dispatch(signOut()),
  };
}
