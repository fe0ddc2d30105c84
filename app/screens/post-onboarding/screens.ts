import { PostOnboardingStack } from './PostOnboardingStack';

export const postOnboardingScreens = {
  PostOnboardingStack: () => PostOnboardingStack,
};
