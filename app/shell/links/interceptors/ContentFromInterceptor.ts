import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { ROOT_CONTENT_SWITCH } from 'app/navigation/routes/content';
import type { DeeplinkInterceptor } from './DeeplinkInterceptor';

/** A content always knows where it was opened from. */
export const ContentFromInterceptor: DeeplinkInterceptor = {
  onDeepLink({ route }) {
    if (route?.name !== ROOT_CONTENT_SWITCH || route.params?.from) return route;
    return { ...route, params: { ...route.params, from: FROM_TYPE.Deeplink } };
  },
};
