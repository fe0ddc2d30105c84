import { isAppLink } from 'app/platform/links/isAppLink';
import { urlOpener } from 'app/platform/urlOpener';
import type { IWebPageProps } from './IWebPageProps';
import { isWebAddress } from './isWebAddress';

const FOR_THE_PHONE = /^(tel|mailto|sms):/i;

/** Whether an address is no page but a call, a mail or an app link, which the phone or the app opens. */
export const isHandedOn = (url: string): boolean => FOR_THE_PHONE.test(url) || isAppLink(url);

/** Whether a page may move to an address. Only web addresses load; what is no page is handed on. */
export function mayFollow(url: string, filter: IWebPageProps['onShouldStartLoadWithRequest']): boolean {
  if (isWebAddress(url)) return filter?.({ url }) ?? true;
  // A phone without a dialler or a mail program leaves the page as it is.
  if (isHandedOn(url)) urlOpener.open(url).catch(() => {});
  return false;
}
