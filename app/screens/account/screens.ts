import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';
import { AccountsStack } from './AccountsStack';
import { CompleteProfileModalScreen } from './complete-profile/CompleteProfileModalScreen';

export const accountScreens = {
  AccountsStack: () => AccountsStack,
  CompleteProfileModalScreen: () => CompleteProfileModalScreen,
  DataSharingSettings: () => comingSoonScreen('DATA_SHARING'),
};
