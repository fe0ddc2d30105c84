import { isAppLink } from 'app/platform/links/isAppLink';
import { urlOpener } from 'app/platform/urlOpener';
import type { IWebPageProps } from './IWebPageProps';
import { isWebAddress } from './isWebAddress';

const FOR_THE_PHONE = /^(tel|mailto|sms):/i;

/** Whether a page may move to an address. Only web addresses load; a call, a mail or an app link is handed on. */
export function mayFollow(url: string, filter: IWebPageProps['onShouldStartLoadWithRequest']): boolean {
  if (isWebAddress(url)) return filter?.({ url }) ?? true;
  // A phone without a dialler or a mail program leaves the page as it is.
  if (FOR_THE_PHONE.test(url) || isAppLink(url)) urlOpener.open(url).catch(() => {});
  return false;
}
