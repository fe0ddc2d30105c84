/** How a group lays out its widgets. */
export const DashboardWidgetsGroupDirection = {
  Row: 'ROW',
  Column: 'COLUMN',
  Carousel: 'CAROUSEL',
  Stack: 'STACK',
  Grid: 'GRID',
} as const;

export type DashboardWidgetsGroupDirection =
  (typeof DashboardWidgetsGroupDirection)[keyof typeof DashboardWidgetsGroupDirection];
