import { isAppLink } from 'app/platform/links/isAppLink';
import { urlOpener } from 'app/platform/urlOpener';
import type { IWebPageProps } from './IWebPageProps';
import { isWebAddress } from './isWebAddress';

const FOR_THE_PHONE = /^(tel|mailto|sms|whatsapp):/i;

/** Whether the phone or the app opens this address, and not the web page: a call, a mail or an app link. */
export const isHandedOn = (url: string): boolean => FOR_THE_PHONE.test(url) || isAppLink(url);

/** Whether a page may move to an address. Only web addresses may load; calls, mails and app links open outside. */
export function mayFollow(url: string, filter: IWebPageProps['onShouldStartLoadWithRequest']): boolean {
  if (isWebAddress(url)) return filter?.({ url }) ?? true;
  // A phone without a dialler or a mail program leaves the page as it is.
  if (isHandedOn(url)) urlOpener.open(url).catch(() => {});
  return false;
}
