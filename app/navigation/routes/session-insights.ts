export const SessionInsightsRoutes = {
  Stack: 'dataInsightsStack',
  Reasons: 'dataInsightsReasons',
  Rating: 'dataInsightsRating',
  Schedule: 'dataInsightsSchedule',
} as const;

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    [SessionInsightsRoutes.Stack]: { params?: { appointmentId?: string } };
    [SessionInsightsRoutes.Reasons]: { appointmentId?: string };
  }
}
