import { currentRoute } from 'app/navigation/currentRoute';
import { isUrgentCare } from 'app/navigation/inFront';
import { NavigationService } from 'app/navigation/NavigationService';
import type { ParamsOf } from 'app/navigation/RouteParams';
import { SOSRoutes } from 'app/navigation/routes/sos';

type SOSScreen = typeof SOSRoutes.Home | typeof SOSRoutes.CallModal;

export const isOnSOSScreen = () => isUrgentCare(currentRoute.get());

export const isOnCallScreen = () => currentRoute.get() === SOSRoutes.CallModal;

/** From wherever the person is. */
export function openSOSScreen<Name extends SOSScreen>(name: Name, params?: ParamsOf<Name>): void {
  if (isOnSOSScreen()) NavigationService.navigate(name, params);
  else NavigationService.navigateNested(SOSRoutes.Main, name, params);
}

/** After a call. Somebody who is busy elsewhere in the app stays there. */
export function closeSOSHome(): void {
  if (isOnSOSScreen()) NavigationService.goBack();
}

/** With the home under it. Whoever has left the call stays where they are, since the help lines may be needed there. */
export function closeCall(): void {
  if (isOnCallScreen()) leaveCallScreen(closeSOSHome);
}

/** The call can be open without the home beneath it, and would then stay under the home. */
export function returnToSOSHome(): void {
  leaveCallScreen(() => NavigationService.navigateNested(SOSRoutes.Main, SOSRoutes.Home));
}

function leaveCallScreen(afterwards: () => void): void {
  // A frame later the call screen has seen the new status, and no longer asks before it is left.
  requestAnimationFrame(() => {
    if (isOnCallScreen()) NavigationService.goBack();
    requestAnimationFrame(afterwards);
  });
}
