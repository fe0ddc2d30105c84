import { VideoConferenceInterface } from 'app/components/video-conference/VideoConferenceInterface';
import { currentRoute } from 'app/navigation/currentRoute';
import { CALL, inFront, isUrgentCare } from 'app/navigation/inFront';
import { NavigationService } from 'app/navigation/NavigationService';
import type { ParamsOf } from 'app/navigation/RouteParams';
import { SOSRoutes } from 'app/navigation/routes/sos';

export const isOnSOSScreen = () => isUrgentCare(currentRoute.get());

export const isOnCallScreen = () => currentRoute.get() === SOSRoutes.CallModal;

/** More than one while the last call slides out and the next has begun. */
let openCalls = 0;

/** A call whose service goes on. It may lie open beneath other screens. */
export const openCall = {
  isThere: () => openCalls > 0,
  /** For its screen. Returns what ends that. */
  hold(): () => void {
    openCalls += 1;
    return () => {
      openCalls -= 1;
    };
  },
};

/** From wherever the person is, also in a session. Whoever is in a call returns to it: the home would close it. */
export function openUrgentCare(params?: ParamsOf<typeof SOSRoutes.Home>): void {
  VideoConferenceInterface.giveWay();
  if (openCall.isThere()) NavigationService.navigate(SOSRoutes.Main);
  else NavigationService.navigateNested(SOSRoutes.Main, SOSRoutes.Home, params);
}

/** From wherever the person is. */
export function showCall(params: ParamsOf<typeof SOSRoutes.CallModal>): void {
  if (isOnSOSScreen()) NavigationService.navigate(SOSRoutes.CallModal, params);
  else NavigationService.navigateNested(SOSRoutes.Main, SOSRoutes.CallModal, params);
}

/** After a call. Somebody who is busy elsewhere in the app stays there. */
export function closeSOSHome(): void {
  if (isOnSOSScreen()) NavigationService.goBack();
}

/** With the home under it. Whoever has left the call stays where they are, since the help lines may be needed there. */
export function closeCall(): void {
  if (isOnCallScreen()) leaveCallScreen(closeSOSHome);
}

/**
 * The call can be open without the home beneath it, and would then stay under the home. Whoever is in a session goes on
 * with that.
 */
export function returnToSOSHome(): void {
  leaveCallScreen(() => {
    if (inFront.get() !== CALL) NavigationService.navigateNested(SOSRoutes.Main, SOSRoutes.Home);
  });
}

function leaveCallScreen(afterwards: () => void): void {
  // A frame later the call screen has seen the new status, and no longer asks before it is left.
  requestAnimationFrame(() => {
    if (isOnCallScreen()) NavigationService.goBack();
    requestAnimationFrame(afterwards);
  });
}
