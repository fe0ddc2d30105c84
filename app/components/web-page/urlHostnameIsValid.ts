import { Environment } from 'app/config/environment/Environment';
import { isWebAddress } from 'app/platform/web-page/isWebAddress';
import { originOf } from 'app/services/http/originOf';

/** Whether a page may be given the user's token: scheme, host and port are those of one of the service's own sites. */
export function urlHostnameIsValid(url: unknown, sites = [Environment.APP_URL_WEB, Environment.APP_URL_WEB_BRAZIL]) {
  const origins = sites.map(originOf);
  return isWebAddress(url) && origins.every(Boolean) && origins.includes(originOf(url));
}
