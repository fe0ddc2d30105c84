export const TriageRecommendationsRoutes = {
  Professional: 'triage_recon_professional',
} as const;
