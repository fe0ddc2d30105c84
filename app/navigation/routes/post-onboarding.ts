export const PostOnboardingRoutes = {
  Main: 'POST_ONBOARDING_MAIN',
  Form: 'POST_ONBOARDING_FORM',
  SocialProof: 'POST_ONBOARDING_SOCIAL_PROOF',
} as const;
