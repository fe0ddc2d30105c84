import type { AppThunk } from 'app/store/AppThunk';
import { LogoutActionCreators } from 'app/store/account/accountActionCreators';
import { endSession } from './endSession';
import type { OnSessionError } from './SessionCallbacks';

/** The callers that wait for the running sign-out; empty while none is running. */
const callers: { onSuccess: () => void; onError?: OnSessionError }[] = [];

/** A sign-in waits for this: the rest of a running sign-out would end the new session too. */
export const whenSignedOut = (): Promise<void> =>
  new Promise((resolve) => {
    if (callers.length === 0) resolve();
    else callers.push({ onSuccess: resolve, onError: () => resolve() });
  });

/** A call during a running sign-out joins it. A function that several callers have passed is called once. */
export function logOut(onSuccess: () => void, onError?: OnSessionError): AppThunk<Promise<void>> {
  if (typeof onSuccess !== 'function') throw new Error('Missing onSuccess callback');

  return async (dispatch) => {
    callers.push({ onSuccess, onError });
    if (callers.length > 1) return;

    try {
      dispatch(LogoutActionCreators.request());
      await dispatch(endSession());
    } catch (error) {
      dispatch(LogoutActionCreators.failure(error));
      for (const tell of new Set(callers.splice(0).map((caller) => caller.onError))) tell?.(error);
      return;
    }
    for (const tell of new Set(callers.splice(0).map((caller) => caller.onSuccess))) tell();
  };
}
