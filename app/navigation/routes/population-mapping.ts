import type { TrackerParams } from 'app/navigation/tracker-params/DefaultKeysToTracker';

export const PopulationMappingRoutes = {
  Main: 'population_mapping_main',
  CheckUp: 'population_mapping_checkup',
  Survey: 'POPULATION_MAPPING_SURVEY',
  SurveyResult: 'POPULATION_MAPPING_SURVEY_RESULT',
} as const;

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    /** Only the presence of `lastResponseAt` matters. */
    [PopulationMappingRoutes.CheckUp]: TrackerParams & { lastResponseAt?: string | null };
    /** `customURL` replaces the form's address, if it lies with the form service. */
    [PopulationMappingRoutes.Survey]: TrackerParams & { surveyId?: string; customURL?: string };
    [PopulationMappingRoutes.SurveyResult]: { responseId?: string };
  }
}
