import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';
import { WelcomeLoginScreen } from './login/WelcomeLoginScreen';
import { WelcomeOnboardingScreen } from './onboarding/WelcomeOnboardingScreen';

export const welcomeFlowScreens = {
  OnboardingScreen: () => WelcomeOnboardingScreen,
  WelcomeLoginScreen: () => WelcomeLoginScreen,
  AccountRecoveryScreen: () => comingSoonScreen('ACCOUNT_RECOVERY'),
};
