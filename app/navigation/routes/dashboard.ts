export const DashboardRoutes = {
  Home: 'DASHBOARD_HOME',
} as const;
