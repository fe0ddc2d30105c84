import { incomingLinks, type LinkSender } from './incomingLinks';
import { isAppLink } from './links/isAppLink';
import { systemLinks } from './links/systemLinks';
import { record } from './recorder';

interface UrlOpener {
  canOpen(url: string): Promise<boolean>;
  /** Fails when nothing can open the address. An app link comes back through `incomingLinks`, with its `sender`. */
  open(url: string, sender?: LinkSender): Promise<void>;
}

export const urlOpener: UrlOpener = {
  canOpen: async (url) => isAppLink(url) || systemLinks.canOpen(url),
  async open(url, sender) {
    record('urlOpener', 'open', url);
    if (isAppLink(url)) incomingLinks.deliver(url, sender);
    else await systemLinks.open(url);
  },
};
