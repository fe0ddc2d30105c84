export const DashboardRoutes = {
  Home: 'DASHBOARD_HOME',
} as const;

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    /** `origin` is "email-validation" when the link that confirms an address has opened the home. */
    [DashboardRoutes.Home]: { origin?: string; from?: string };
  }
}
