import { Linking } from 'react-native';
import type { SystemLinks } from './systemLinks';

export const systemLinks: SystemLinks = {
  canOpen: (url) => Linking.canOpenURL(url),
  open: (url) => Linking.openURL(url),
  async watch(onLink) {
    Linking.addEventListener('url', ({ url }) => onLink(url));
    const firstLink = await Linking.getInitialURL();
    if (firstLink) onLink(firstLink);
  },
};
