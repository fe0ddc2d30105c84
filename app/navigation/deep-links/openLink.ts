import type { DeeplinkParams } from './DeeplinkBuilder';
import { getDeeplink } from './getDeeplink';
import { offerToPhone } from './offerToPhone';

/** Builds an app link and opens it through the phone, from where it comes back as an incoming link. */
export async function openLink(
  link: string,
  pathParams?: DeeplinkParams,
  queryParams?: DeeplinkParams,
): Promise<boolean> {
  return offerToPhone(getDeeplink(link, pathParams, queryParams), 'app');
}
