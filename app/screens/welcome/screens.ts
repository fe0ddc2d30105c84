import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const welcomeFlowScreens = {
  OnboardingScreen: () => comingSoonScreen('SIGN_UP'),
  WelcomeLoginScreen: () => comingSoonScreen('SIGN_IN'),
  AccountRecoveryScreen: () => comingSoonScreen('ACCOUNT_RECOVERY'),
};
