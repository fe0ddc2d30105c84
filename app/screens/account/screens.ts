import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';
import { CompleteProfileModalScreen } from './complete-profile/CompleteProfileModalScreen';

export const accountScreens = {
  AccountsStack: () => comingSoonScreen('ACCOUNT'),
  CompleteProfileModalScreen: () => CompleteProfileModalScreen,
  DataSharingSettings: () => comingSoonScreen('DATA_SHARING'),
};
