import { useIsFocused } from '@react-navigation/native';
import { LoggerService } from 'app/config/logging/LoggerService';
import { NavigationService } from 'app/navigation/NavigationService';
import { type IdentityUser, identity } from 'app/platform/identity';
import { logOut } from 'app/store/account/thunks/logOut';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useEffect, useEffectEvent } from 'react';

/** Ends the app's session as soon as the identity provider has no user, as after a password was changed on the web. */
export function useSignOutWithProvider(): void {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();

  const follow = useEffectEvent((user: IdentityUser | null) => {
    if (!user) void dispatch(logOut(NavigationService.resetNavigation));
  });

  useEffect(() => identity.onState((user) => follow(user)), []);

  useEffect(() => {
    if (!isFocused) return;
    // A revoked session makes the provider sign out, which the listener above hears.
    identity.reload().then(
      (user) => follow(user),
      (error) => LoggerService.debug('The identity provider could not reload its user', error),
    );
  }, [isFocused]);
}
