import { openCall } from 'app/components/sos/sosNavigation';
import { VideoConferenceInterface } from 'app/components/video-conference/VideoConferenceInterface';
import { SOSRoutes } from 'app/navigation/routes/sos';
import type { DeeplinkInterceptor } from './DeeplinkInterceptor';

/** A session gives way to urgent care, also where that lies open beneath it. Whoever is in its call returns there. */
export const UrgentCareInterceptor: DeeplinkInterceptor = {
  onDeepLink({ route }) {
    if (route?.name !== SOSRoutes.Main) return route;
    VideoConferenceInterface.giveWay();
    return route.child?.name === SOSRoutes.Home && openCall.isThere() ? { name: SOSRoutes.Main } : route;
  },
};
