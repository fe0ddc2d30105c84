import { NavigationService } from 'app/navigation/NavigationService';
import { logOutOfNotifications } from 'app/notifications/logOutOfNotifications';
import { registerPushLogout } from 'app/store/account/pushLogout';
import { logOut } from 'app/store/account/thunks/logOut';
import { registerForcedSignOut } from 'app/store/crashReportMiddleware';

/** Hands the lower layers the few things from above that they need and may not import. */
export function connectLayers(): void {
  registerForcedSignOut({ logOut, resetNavigation: NavigationService.resetNavigation });
  registerPushLogout(logOutOfNotifications);
}
