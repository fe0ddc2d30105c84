export const TriageRecommendationsRoutes = {
  Professional: 'triage_recon_professional',
} as const;

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    [TriageRecommendationsRoutes.Professional]: { contextVariables?: Record<string, unknown>; from?: string };
  }
}
