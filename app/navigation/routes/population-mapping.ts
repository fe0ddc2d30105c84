export const PopulationMappingRoutes = {
  Main: 'population_mapping_main',
  CheckUp: 'population_mapping_checkup',
  Survey: 'POPULATION_MAPPING_SURVEY',
  SurveyResult: 'POPULATION_MAPPING_SURVEY_RESULT',
} as const;
