import { Environment } from 'app/config/environment/Environment';
import { isWebAddress } from 'app/platform/web-page/isWebAddress';
import { originOf } from 'app/services/http/originOf';

/** The service's own web sites. */
export const OWN_SITES = [Environment.APP_URL_WEB, Environment.APP_URL_WEB_BRAZIL];

/** Whether a page may be given the user's token: scheme, host and port are those of one of the service's own sites. */
export function urlHostnameIsValid(url: unknown, sites = OWN_SITES) {
  const origins = sites.map(originOf);
  // A backslash ends the host here, but not on an iPhone, which would load whatever site follows.
  return isWebAddress(url) && !url.includes('\\') && origins.every(Boolean) && origins.includes(originOf(url));
}
