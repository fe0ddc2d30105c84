import type { AppThunk } from 'app/store/AppThunk';
import { WelcomeActionCreator } from 'app/store/welcome/WelcomeActionCreator';
import { signOut } from './signOut';

/** For a sign-out after which the screen in front stays. */
export function signOutInPlace(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    await dispatch(signOut());
    // A sign-out holds links back until the welcome home has shown, which is not coming.
    dispatch(WelcomeActionCreator.welcomeReady());
  };
}
