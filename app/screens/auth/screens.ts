import { AuthStackNavigator } from './AuthStackNavigator';
import { AccountRecoveryScreen } from './account-recovery/AccountRecoveryScreen';
import { AdminLoginScreen } from './admin-login/AdminLoginScreen';
import { Invite } from './invite/Invite';

export const authScreens = {
  AuthStackNavigator: () => AuthStackNavigator,
  Invite: () => Invite,
  AccountRecoveryScreen: () => AccountRecoveryScreen,
  AdminLoginScreen: () => AdminLoginScreen,
};
