import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const embeddedPageScreens = {
  EmbeddedPage: () => comingSoonScreen('EMBEDDED_PAGE'),
};
