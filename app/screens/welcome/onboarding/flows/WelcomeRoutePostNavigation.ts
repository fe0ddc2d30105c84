/** Where the last step may ask the app to open. */
export const WelcomeRoutePostNavigation = {
  SearchProfessional: 'search-professional',
  SearchProfessionalWithFilter: 'search-professional-filter',
  TriagePreferenceContextFlow: 'triage-preference-contextFlow',
} as const;
