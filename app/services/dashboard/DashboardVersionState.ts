export const DashboardVersionState = {
  Draft: 'DRAFT',
  Published: 'PUBLISHED',
  Archived: 'ARCHIVED',
} as const;

export type DashboardVersionState = (typeof DashboardVersionState)[keyof typeof DashboardVersionState];
