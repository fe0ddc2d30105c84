import type { RootState } from 'app/store/RootState';

export const postOnboardingSelector = (state: RootState) => state.postOnboarding;
