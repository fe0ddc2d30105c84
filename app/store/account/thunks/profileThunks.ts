import { AccountApi } from 'app/services/account/AccountApi';
import type { AccountProfile } from 'app/services/account/AccountProfile';
import { watchSessionUser } from 'app/services/session/watchSessionUser';
import type { AppThunk } from 'app/store/AppThunk';
import { ProfileActionCreators, SignupActionCreators } from 'app/store/account/accountActionCreators';

let savedChanges = 0;

/** Afterwards tells whether a change has been saved meanwhile: an answer from before it would undo it on the screen. */
export function watchProfileChanges(): () => boolean {
  const atStart = savedChanges;
  return () => savedChanges !== atStart;
}

/** A failure goes to the caller. */
export function fetchProfile(): AppThunk<Promise<AccountProfile>> {
  return async (dispatch) => {
    const isSameUser = watchSessionUser();
    const hasChanged = watchProfileChanges();
    const profile = await AccountApi.getAccount();
    if (isSameUser() && !hasChanged()) dispatch(ProfileActionCreators.getAccountData(profile));
    return profile;
  };
}

/** A failure goes to the caller. */
export function updateProfile(changes: Partial<AccountProfile>): AppThunk<Promise<AccountProfile>> {
  return async (dispatch) => {
    const isSameUser = watchSessionUser();
    const profile = await AccountApi.updateAccount(changes);
    if (isSameUser()) {
      savedChanges += 1;
      dispatch(ProfileActionCreators.updateAccountData(profile));
    }
    return profile;
  };
}

export function cleanupNewAccountFlag(): AppThunk {
  return (dispatch) => {
    dispatch(SignupActionCreators.flagNewAccount());
  };
}
