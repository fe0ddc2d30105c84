import { os } from 'app/platform/os';
import { Linking } from 'react-native';
import type { SystemLinks } from './systemLinks';

/** Schemes whose apps Android tells about, since the manifest lists them (`withOpenableLinks.js`). */
const ANDROID_TELLS_ABOUT = /^(https?|tel|mailto|sms|geo|market):/i;
const HAS_SCHEME = /^[a-z][a-z0-9+.-]*:/i;

export const systemLinks: SystemLinks = {
  // For a scheme that the app's configuration doesn't list, an iPhone refuses the question and Android always says no.
  // Both can open such a link all the same, so the answer here is yes.
  async canOpen(url) {
    if (os.name === 'android' && HAS_SCHEME.test(url) && !ANDROID_TELLS_ABOUT.test(url)) return true;
    return Linking.canOpenURL(url).catch(() => true);
  },
  open: (url) => Linking.openURL(url),
  async watch(onLink) {
    Linking.addEventListener('url', ({ url }) => onLink(url));
    const firstLink = await Linking.getInitialURL();
    if (firstLink) onLink(firstLink);
  },
};
