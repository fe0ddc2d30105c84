import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const accountScreens = {
  AccountsStack: () => comingSoonScreen('ACCOUNT'),
  CompleteProfileModalScreen: () =>
    (
      require('./complete-profile/CompleteProfileModalScreen') as typeof import('./complete-profile/CompleteProfileModalScreen')
    ).CompleteProfileModalScreen,
  DataSharingSettings: () => comingSoonScreen('DATA_SHARING'),
};
