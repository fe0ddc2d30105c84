export const MyJourneysRoutes = {
  Root: 'journeys_main',
  Home: 'journeys',
  OmviJourney: 'journey_omvi',
  CoordinatedCareJourney: 'journey_care',
  Survey: 'GUIDED_JOURNEY_SURVEY',
  SurveyResult: 'GUIDED_JOURNEY_SURVEY_RESULT',
  StartGuidedJourney: 'GUIDED_JOURNEY_START',
  PreparingGuidedJourney: 'GUIDED_JOURNEY_PREPARING',
} as const;
