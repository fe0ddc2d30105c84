import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const postOnboardingScreens = {
  PostOnboardingStack: () => comingSoonScreen('POST_ONBOARDING'),
};
