import { Linking } from 'react-native';
import type { SystemLinks } from './systemLinks';

export const systemLinks: SystemLinks = {
  // iOS won't tell about a scheme that the app's configuration doesn't list, and opens it all the same.
  canOpen: (url) => Linking.canOpenURL(url).catch(() => true),
  open: (url) => Linking.openURL(url),
  async watch(onLink) {
    Linking.addEventListener('url', ({ url }) => onLink(url));
    const firstLink = await Linking.getInitialURL();
    if (firstLink) onLink(firstLink);
  },
};
