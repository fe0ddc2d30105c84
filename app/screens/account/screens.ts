import { DataSharingSettings } from 'app/screens/data-sharing/DataSharingSettings';
import { AccountsStack } from './AccountsStack';
import { CompleteProfileModalScreen } from './complete-profile/CompleteProfileModalScreen';

export const accountScreens = {
  AccountsStack: () => AccountsStack,
  CompleteProfileModalScreen: () => CompleteProfileModalScreen,
  DataSharingSettings: () => DataSharingSettings,
};
