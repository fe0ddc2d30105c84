/** `Overall` and `Reason` are also the names of the fields that hold their answers. */
export const PostSessionStepTypes = {
  Overall: 'overall',
  Reason: 'ratingReason',
  PublicRating: 'public-rating',
  Comment: 'comment',
  Reschedule: 'reschedule',
  RecurringSchedule: 'recurring-schedule',
  Completed: 'completed',
} as const;
export type PostSessionStep = (typeof PostSessionStepTypes)[keyof typeof PostSessionStepTypes];

/** The steps after which nothing follows. */
export const TERMINAL_STEPS: readonly PostSessionStep[] = [
  PostSessionStepTypes.Completed,
  PostSessionStepTypes.Reschedule,
  PostSessionStepTypes.RecurringSchedule,
];

/** What the button of the closing step does. */
export const CompletedButtonActions = {
  ScheduleSession: 'schedule-session',
  FindSpecialist: 'find-specialist',
  Orlin: 'orlin',
  Close: 'close',
} as const;
export type CompletedButtonAction = (typeof CompletedButtonActions)[keyof typeof CompletedButtonActions];
