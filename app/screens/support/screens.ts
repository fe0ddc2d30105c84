import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const supportScreens = {
  SupportPage: () => comingSoonScreen('SUPPORT'),
  HelpDeskScreen: () => comingSoonScreen('SUPPORT'),
};
