export const RecurrenceRoutes = {
  Main: 'RECURRENCE_MAIN',
  Activation: 'RECURRENCE_ACTIVATION',
  Success: 'RECURRENCE_SUCCESS',
  CustomScheduleMain: 'RECURRING_CUSTOM_SCHEDULE_MAIN',
  CustomSchedule: 'RECURRING_CUSTOM_SCHEDULE',
  CustomScheduleSuccess: 'RECURRING_CUSTOM_SCHEDULE_SUCCESS',
} as const;

export const RecurringSessionsRoutes = {
  Main: 'RECURRING_SESSIONS_MAIN',
  Listing: 'RECURRING_SESSIONS_LISTING',
  Editing: 'RECURRING_SESSIONS_EDITING',
  Success: 'RECURRING_SESSIONS_SUCCESS',
} as const;
