import { safeDecodeUri } from 'app/utils/safeDecodeUri';

/** How links leave the app and reach it from outside. */
export interface SystemLinks {
  canOpen(url: string): Promise<boolean>;
  open(url: string): Promise<void>;
  /** Reports the link that started the app, if any, and every later one. */
  watch(onLink: (url: string) => void): void;
}

const OPENABLE = /^(https?|mailto|tel|sms):/i;
const LINK_IN_ADDRESS = '#/open?link=';

export const systemLinks: SystemLinks = {
  canOpen: async (url) => OPENABLE.test(url),

  async open(url) {
    if (!OPENABLE.test(url)) throw new Error('The browser cannot open this kind of address');
    window.open(url, '_blank', 'noopener,noreferrer');
  },

  watch(onLink) {
    function takeLink() {
      if (!location.hash.startsWith(LINK_IN_ADDRESS)) return;
      const link = location.hash.slice(LINK_IN_ADDRESS.length);
      // The link leaves the address, or a reload would open it again.
      history.replaceState(history.state, '', location.pathname + location.search);
      // A link typed in by hand is not encoded as a whole, and its own escapes must stay.
      onLink(link.includes('://') ? link : safeDecodeUri(link));
    }
    addEventListener('hashchange', takeLink);
    takeLink();
  },
};
