import { HelpDeskScreen } from './help-desk/HelpDeskScreen';
import { SupportPage } from './SupportPage';

export const supportScreens = {
  SupportPage: () => SupportPage,
  HelpDeskScreen: () => HelpDeskScreen,
};
