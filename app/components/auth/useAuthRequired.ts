import { useLatest } from 'app/hooks/useLatest';
import { EventEmitterInstance } from 'app/navigation/events/EventEmitterInstance';
import { NavigationEvents } from 'app/navigation/events/NavigationEvents';
import { fromThisScreen } from 'app/navigation/fromThisScreen';
import { NavigationService } from 'app/navigation/NavigationService';
import { type GateParams, INVITE_STACK } from 'app/navigation/routes/auth';
import { useState } from 'react';
import { AuthenticationError } from './AuthenticationError';
import { useIsAuthenticated } from './useIsAuthenticated';

/** A form that has signed somebody in and closed the gate says so within this time. */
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
    // Neither event comes when somebody is signed in only after closing the form, then leaves the gate by the back key.
    atTheReturn(() => setTimeout(cancel, ANNOUNCED_MS));
  });
}
