import { useLatest } from 'app/hooks/useLatest';
import { EventEmitterInstance } from 'app/navigation/events/EventEmitterInstance';
import { NavigationEvents } from 'app/navigation/events/NavigationEvents';
import { fromThisScreen } from 'app/navigation/fromThisScreen';
import { NavigationService } from 'app/navigation/NavigationService';
import { type GateParams, INVITE_STACK } from 'app/navigation/routes/auth';
import { useState } from 'react';
import { AuthenticationError } from './AuthenticationError';
import { useIsAuthenticated } from './useIsAuthenticated';

/** The gate may close a moment before the sign-in is announced. After this time without news, the visitor has left. */
const ANNOUNCED_MS = 1000;

/**
 * Guards an action that needs an account: a visitor is asked to sign in first, and the action goes on afterwards.
 * When the visitor leaves the gate instead, it rejects with an `AuthenticationError`, for which callers show nothing.
 * The returned function keeps its identity and always runs the newest `action`.
 */
export function useAuthRequired<Args extends unknown[], Result>(
  action: (...args: Args) => Result | Promise<Result>,
  gateParams: GateParams = {},
): (...args: Args) => Promise<Result> {
  const isAuthenticated = useIsAuthenticated();
  const latest = useLatest({ action, gateParams, isAuthenticated });

  const [guarded] = useState(() => async (...args: Args) => {
    if (!latest.current.isAuthenticated) await passGate(latest.current.gateParams);
    return latest.current.action(...args);
  });
  return guarded;
}

function passGate(params: GateParams): Promise<void> {
  const atTheReturn = fromThisScreen();
  return new Promise((resolve, reject) => {
    const signIn = EventEmitterInstance.once(NavigationEvents.PostAuth, () => {
      cancellation.removeListener();
      resolve();
    });
    const cancellation = EventEmitterInstance.once(NavigationEvents.CancelAuth, cancel);
    function cancel() {
      signIn.removeListener();
      cancellation.removeListener();
      reject(AuthenticationError.getByErrorCode('authUnknown'));
    }
    NavigationService.navigate(INVITE_STACK, params);
    // A visitor who leaves by the back key may cause neither event. The wait then ends at the return to this screen.
    atTheReturn(() => setTimeout(cancel, ANNOUNCED_MS));
  });
}
