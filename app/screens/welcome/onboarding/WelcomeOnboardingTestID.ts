import { NEXT_BUTTON_TEST_ID } from 'app/components/step-layout/NEXT_BUTTON_TEST_ID';

export const WelcomeOnboardingTestID = {
  Screen: 'WelcomeOnboardingTestID-Screens',
  NavBar: 'WelcomeOnboardingTestID-NavBar',
  NavBarProgress: 'WelcomeOnboardingTestID-NavBarProgress',
  NextButton: NEXT_BUTTON_TEST_ID,
  FinalizationScreen: 'WelcomeOnboardingTestID-FinalizationScreen',
} as const;
