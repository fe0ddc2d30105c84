import { VideoConferenceInterface } from 'app/components/video-conference/VideoConferenceInterface';
import { currentRoute } from 'app/navigation/currentRoute';
import { CALL, inFront, isUrgentCare } from 'app/navigation/inFront';
import { NavigationService } from 'app/navigation/NavigationService';
import type { ParamsOf } from 'app/navigation/RouteParams';
import { SOSRoutes } from 'app/navigation/routes/sos';

export const isOnSOSScreen = () => isUrgentCare(currentRoute.get());

export const isOnCallScreen = () => currentRoute.get() === SOSRoutes.CallModal;

/** More than one while the screen of the last call slides out and the next call has begun. */
let openCalls = 0;

/** The open screen of a call whose service goes on. It may lie beneath other screens. */
export const openCall = {
  isThere: () => openCalls > 0,
  /** Called by the call's screen while its service goes on. Returns the function that ends that. */
  hold(): () => void {
    openCalls += 1;
    return () => {
      openCalls -= 1;
    };
  },
};

/** Works from any screen and during a video session. An urgent-care call that is open comes to the front instead. */
export function openUrgentCare(params?: ParamsOf<typeof SOSRoutes.Home>): void {
  VideoConferenceInterface.giveWay();
  if (openCall.isThere()) NavigationService.navigate(SOSRoutes.Main);
  else NavigationService.navigateNested(SOSRoutes.Main, SOSRoutes.Home, params);
}

/** Opens the call from any screen. */
export function showCall(params: ParamsOf<typeof SOSRoutes.CallModal>): void {
  if (isOnSOSScreen()) NavigationService.navigate(SOSRoutes.CallModal, params);
  else NavigationService.navigateNested(SOSRoutes.Main, SOSRoutes.CallModal, params);
}

/** Closes the home of urgent care after a call. A person who is on another screen of the app stays there. */
export function closeSOSHome(): void {
  if (isOnSOSScreen()) NavigationService.goBack();
}

/** Closes the call and the home beneath it. A person who has left the call stays: they may need the help lines. */
export function closeCall(): void {
  if (isOnCallScreen()) leaveCallScreen(closeSOSHome);
}

/**
 * Closes the call first: if the home wasn't open beneath it, the call would stay open under the new home. A person in a
 * video session stays in that session.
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
