import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';
import { SupportPage } from './SupportPage';

export const supportScreens = {
  SupportPage: () => SupportPage,
  HelpDeskScreen: () => comingSoonScreen('SUPPORT'),
};
