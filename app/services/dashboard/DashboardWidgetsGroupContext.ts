/** Where on the home a widget sits. */
export const DashboardWidgetsGroupContext = {
  Header: 'HEADER',
  Body: 'BODY',
} as const;

export type DashboardWidgetsGroupContext =
  (typeof DashboardWidgetsGroupContext)[keyof typeof DashboardWidgetsGroupContext];
