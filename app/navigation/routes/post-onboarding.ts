export const PostOnboardingRoutes = {
  Main: 'POST_ONBOARDING_MAIN',
  Form: 'POST_ONBOARDING_FORM',
  SocialProof: 'POST_ONBOARDING_SOCIAL_PROOF',
} as const;

/** `openIn` names the step at which the flow begins. */
type PostOnboardingFormParams = { from?: string; widget?: string; openIn?: string };

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    [PostOnboardingRoutes.Form]: PostOnboardingFormParams;
    /** `action` is the app link that follows. */
    [PostOnboardingRoutes.SocialProof]: { action?: string };
  }
}
