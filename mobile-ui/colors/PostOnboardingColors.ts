/** The dark form that follows the onboarding. */
export const PostOnboardingColors = {
  Ground: '#3A1C76',
  Panel: '#241249',
  UnselectedCard: 'rgba(36, 18, 73, 0.40)',
  Recommended: '#17833F',
} as const;
