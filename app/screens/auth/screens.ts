import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const authScreens = {
  AuthStackNavigator: () =>
    (require('./SignInGatePlaceholder') as typeof import('./SignInGatePlaceholder')).SignInGatePlaceholder,
  Invite: () => (require('./SignInGatePlaceholder') as typeof import('./SignInGatePlaceholder')).SignInGatePlaceholder,
  AdminLoginScreen: () => comingSoonScreen('ADMIN_LOGIN'),
};
