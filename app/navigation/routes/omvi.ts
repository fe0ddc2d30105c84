import type { TrackerParams } from 'app/navigation/tracker-params/DefaultKeysToTracker';

export const OmviRoutes = {
  Main: 'omvi_main',
  Home: 'omvi_home',
  Survey: 'omvi_survey',
  Result: 'omvi_result',
} as const;

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    [OmviRoutes.Home]: TrackerParams;
    [OmviRoutes.Survey]: TrackerParams;
    /** Without `responseId`, the result in the store. */
    [OmviRoutes.Result]: TrackerParams & { responseId?: string };
  }
}
