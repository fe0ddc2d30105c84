export const SurveysRoutes = {
  Main: 'SurveysMain',
} as const;

export const NR1Routes = {
  Survey: 'nr1_survey',
  Result: 'nr1_result',
} as const;
