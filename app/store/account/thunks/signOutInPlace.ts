import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import type { AppThunk } from 'app/store/AppThunk';
import { WelcomeActionCreator } from 'app/store/welcome/WelcomeActionCreator';
import { signOut } from './signOut';

/** For a sign-out after which the screen in front stays. Does nothing while nobody is signed in. */
export function signOutInPlace(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    if (VelmoriApiAdapter.currentUserId === undefined) return;
    await dispatch(signOut());
    // A sign-out holds links back until the welcome home has shown, which is not coming.
    dispatch(WelcomeActionCreator.welcomeReady());
  };
}
