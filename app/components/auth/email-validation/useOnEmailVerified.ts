import { useAuthentication } from 'app/components/auth/useAuthentication';
import { useAppFocusEffect } from 'app/hooks/useAppFocusEffect';
import { EventEmitterInstance } from 'app/navigation/events/EventEmitterInstance';
import { NavigationEvents } from 'app/navigation/events/NavigationEvents';
import { useEffect, useEffectEvent } from 'react';

/**
 * Calls `onVerified` when any check finds the e-mail address verified. People open the link in the e-mail outside the
 * app, so while `isWaiting`, each return to the app checks again.
 */
export function useOnEmailVerified(onVerified: () => void, isWaiting = true): void {
  const { getEmailVerificationStatus } = useAuthentication({ from: 'useOnEmailVerified' });
  useAppFocusEffect(() => isWaiting && getEmailVerificationStatus());

  const callBack = useEffectEvent(onVerified);
  useEffect(() => EventEmitterInstance.on(NavigationEvents.EmailVerified, () => callBack()), []);
}
