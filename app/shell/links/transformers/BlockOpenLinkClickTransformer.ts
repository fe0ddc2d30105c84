import { DEEPLINK_PROTOCOL } from 'app/navigation/deep-links/protocols';
import type { DeeplinkTransformer } from './DeeplinkTransformer';

/** The attribution service wakes the app with a link of its own, which leads nowhere. */
export const BlockOpenLinkClickTransformer: DeeplinkTransformer = {
  onDeepLink: (url) => (url.includes(`${DEEPLINK_PROTOCOL}open?link_click_id`) ? null : url),
};
