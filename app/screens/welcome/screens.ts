import { WelcomeLoginScreen } from './login/WelcomeLoginScreen';
import { WelcomeOnboardingScreen } from './onboarding/WelcomeOnboardingScreen';

export const welcomeFlowScreens = {
  OnboardingScreen: () => WelcomeOnboardingScreen,
  WelcomeLoginScreen: () => WelcomeLoginScreen,
};
