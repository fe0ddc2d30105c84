/** Entries of the remote survey map that the app opens by name. */
export const AvailableSurveys = {
  PopulationMappingTriageSurvey: 'population-mapping-triage-survey',
  GuidedJourneyTriageSurvey: 'guided-journey-triage-survey',
} as const;
