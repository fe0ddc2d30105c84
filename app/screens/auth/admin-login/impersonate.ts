import { identity } from 'app/platform/identity';
import { AccountApi } from 'app/services/account/AccountApi';
import { admitUser } from 'app/services/session/admitUser';
import type { AppThunk } from 'app/store/AppThunk';
import { currentUserSelector } from 'app/store/account/accountSelectors';
import { signOut } from 'app/store/account/thunks/signOut';
import { startSessionManually } from 'app/store/account/thunks/startSessionManually';
import { WelcomeActionCreator } from 'app/store/welcome/WelcomeActionCreator';

/** Opens a user's session for a member of the support staff. A professional's account is left untouched. */
export function impersonate(
  staff: { email: string; password: string },
  userId: string,
): AppThunk<Promise<'signed-in' | 'professional'>> {
  return async (dispatch, getState) => {
    const { token, professional } = await AccountApi.adminLogin(staff.email, staff.password, userId);
    if (professional) return 'professional';

    if (currentUserSelector(getState())) {
      await dispatch(signOut());
      // A sign-out holds links back until the welcome home has shown, which is not coming.
      dispatch(WelcomeActionCreator.welcomeReady());
    }
    const user = await admitUser(await identity.signInWithCustomToken(token));
    await new Promise((resolve, reject) => dispatch(startSessionManually({ ...user, isAdmin: true }, resolve, reject)));
    return 'signed-in';
  };
}
