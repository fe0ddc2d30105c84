import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';
import { SignInGatePlaceholder } from './SignInGatePlaceholder';

export const authScreens = {
  AuthStackNavigator: () => SignInGatePlaceholder,
  Invite: () => SignInGatePlaceholder,
  AdminLoginScreen: () => comingSoonScreen('ADMIN_LOGIN'),
};
