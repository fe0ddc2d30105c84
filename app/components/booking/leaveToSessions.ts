import { NavigationService } from 'app/navigation/NavigationService';
import { ProfileRoutes } from 'app/navigation/routes/profile';

/** Replaces the screen with the user's sessions, which load anew whenever they come to the front. */
export function leaveToSessions(): void {
  NavigationService.replaceNested(ProfileRoutes.ProfileModule, ProfileRoutes.Sessions);
}
