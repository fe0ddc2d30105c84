import { DashboardCarouselAT } from 'app/analytics/trackers/DashboardCarouselAT';
import { Deeplinks } from 'app/navigation/deep-links/Deeplinks';
import type { DeeplinkInterceptor } from './DeeplinkInterceptor';
import { linkContains } from './linkContains';

/** Counts presses on the home's card for the continuity plan. */
export const ContinuityPlanWidgetInterceptor: DeeplinkInterceptor = {
  onDeepLink({ mappedUrl, route, query }) {
    if (query.widget?.includes('continuity_plan_card') && linkContains(mappedUrl, Deeplinks.Webview)) {
      DashboardCarouselAT.continuityPlanClick();
    }
    return route;
  },
};
