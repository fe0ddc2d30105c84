import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const welcomeFlowScreens = {
  OnboardingScreen: () =>
    (require('./onboarding/WelcomeOnboardingScreen') as typeof import('./onboarding/WelcomeOnboardingScreen'))
      .WelcomeOnboardingScreen,
  WelcomeLoginScreen: () =>
    (require('./login/WelcomeLoginScreen') as typeof import('./login/WelcomeLoginScreen')).WelcomeLoginScreen,
  AccountRecoveryScreen: () => comingSoonScreen('ACCOUNT_RECOVERY'),
};
