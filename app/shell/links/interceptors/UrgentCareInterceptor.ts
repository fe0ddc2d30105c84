import { openCall } from 'app/components/sos/sosNavigation';
import { SOSRoutes } from 'app/navigation/routes/sos';
import type { DeeplinkInterceptor } from './DeeplinkInterceptor';

/** Leads whoever is in an urgent-care call back to it. */
export const UrgentCareInterceptor: DeeplinkInterceptor = {
  onDeepLink: ({ route }) =>
    route?.child?.name === SOSRoutes.Home && openCall.isThere() ? { name: SOSRoutes.Main } : route,
};
