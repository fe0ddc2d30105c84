export const NEXT_BUTTON_TEST_ID = 'WelcomeOnboardingTestID-NextButton';
