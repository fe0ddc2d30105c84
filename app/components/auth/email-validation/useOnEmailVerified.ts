import { useAuthentication } from 'app/components/auth/useAuthentication';
import { useAppFocusEffect } from 'app/hooks/useAppFocusEffect';
import { EventEmitterInstance } from 'app/navigation/events/EventEmitterInstance';
import { NavigationEvents } from 'app/navigation/events/NavigationEvents';
import { useEffect, useEffectEvent } from 'react';

/**
 * Calls back when any check finds the address verified. Its link is opened outside the app, so while `isWaiting` each
 * return to the app checks too.
 */
export function useOnEmailVerified(onVerified: () => void, isWaiting = true): void {
  const { getEmailVerificationStatus } = useAuthentication({ from: 'useOnEmailVerified' });
  useAppFocusEffect(() => isWaiting && getEmailVerificationStatus());

  const callBack = useEffectEvent(onVerified);
  useEffect(() => EventEmitterInstance.on(NavigationEvents.EmailVerified, () => callBack()), []);
}
