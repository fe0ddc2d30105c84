import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const accountScreens = {
  AccountsStack: () => comingSoonScreen('ACCOUNT'),
  CompleteProfileModalScreen: () => comingSoonScreen('ACCOUNT'),
  DataSharingSettings: () => comingSoonScreen('DATA_SHARING'),
};
