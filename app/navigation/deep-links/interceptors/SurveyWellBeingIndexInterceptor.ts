import { Deeplinks } from 'app/navigation/deep-links/Deeplinks';
import { parseLinkPath } from 'app/navigation/deep-links/parseLinkPath';
import type { DeeplinkInterceptor } from './DeeplinkInterceptor';
import { linkContains } from './linkContains';
import { paramsOfLink } from './paramsOfLink';

/** The well-being index has screens of its own instead of the generic survey. */
export const SurveyWellBeingIndexInterceptor: DeeplinkInterceptor = {
  onDeepLink(context) {
    const { mappedUrl, route, options } = context;
    if (!linkContains(mappedUrl, 'survey/wellbeing-index')) return route;
    return parseLinkPath(Deeplinks.OmviSurvey, options, paramsOfLink(context)) ?? route;
  },
};
