import { DashboardCarouselAT } from 'app/analytics/trackers/DashboardCarouselAT';
import { Deeplinks } from 'app/navigation/deep-links/Deeplinks';
import type { DeeplinkInterceptor } from './DeeplinkInterceptor';
import { linkContains } from './linkContains';

/** Counts presses on the home's card for activating a company benefit. */
export const BenefitActivationWidgetInterceptor: DeeplinkInterceptor = {
  onDeepLink({ mappedUrl, route }) {
    const widget = mappedUrl.match(/widget=([^&]*)/)?.[1];
    if (widget === 'corporate_benefit_card' && linkContains(mappedUrl, Deeplinks.PostOnboardingForm)) {
      const openIn = mappedUrl.match(/openIn=([^&]*)/)?.[1];
      DashboardCarouselAT.benefitActivationClick(openIn ? { openIn } : undefined);
    }
    return route;
  },
};
