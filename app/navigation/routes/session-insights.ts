export const SessionInsightsRoutes = {
  Stack: 'dataInsightsStack',
  Reasons: 'dataInsightsReasons',
  Rating: 'dataInsightsRating',
  Schedule: 'dataInsightsSchedule',
} as const;
