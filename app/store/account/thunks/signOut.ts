import type { AppThunk } from 'app/store/AppThunk';
import { logOut } from './logOut';

/** `logOut` for a caller that waits: it ends with the sign-out, also one that was already running, and fails with it. */
export function signOut(): AppThunk<Promise<void>> {
  return (dispatch) => new Promise((resolve, reject) => dispatch(logOut(resolve, reject)));
}
