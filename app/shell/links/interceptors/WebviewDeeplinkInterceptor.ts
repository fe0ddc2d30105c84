import { Deeplinks } from 'app/navigation/deep-links/Deeplinks';
import { storeRef } from 'app/store/storeRef';
import type { DeeplinkInterceptor } from './DeeplinkInterceptor';
import { linkContains } from './linkContains';
import { paramsOfLink } from './paramsOfLink';

const WIDGETS_NEEDING_USER = ['content_lives_card', 'general_banner'];

/** The pages behind two of the home's widgets want to know who opens them. */
export const WebviewDeeplinkInterceptor: DeeplinkInterceptor = {
  onDeepLink(context) {
    const { mappedUrl, route, query } = context;
    const needsUser = WIDGETS_NEEDING_USER.some((widget) => query.widget?.includes(widget));
    if (!route || !needsUser || !linkContains(mappedUrl, Deeplinks.Webview)) return route;

    const user = storeRef.getState().account.session.data;
    return { ...route, params: { ...paramsOfLink(context), ...(user && { userId: user.userId }) } };
  },
};
