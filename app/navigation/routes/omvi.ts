export const OmviRoutes = {
  Main: 'omvi_main',
  Home: 'omvi_home',
  Survey: 'omvi_survey',
  Result: 'omvi_result',
} as const;
