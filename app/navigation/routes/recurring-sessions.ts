import type { Identifier } from 'app/services/Identifier';
import type { ChangedSchedule, RecurringSchedule } from 'app/services/recurrence/RecurringSchedule';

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

/** The session to repeat, flat, as a link can carry it. */
export interface SessionToRepeatParams {
  id?: Identifier;
  /** In "RECURRENCE.CARD.ORIGINAL_DATE_FORMAT". */
  day?: string;
  professionalId?: Identifier;
  professionalName?: string;
  professionalPicture?: string | null;
  from?: string;
}

interface ResultParams {
  recurrence?: ChangedSchedule;
  /** Marks a failure. It is reported, never shown. */
  error?: string;
  from?: string;
}

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    [RecurrenceRoutes.Activation]: SessionToRepeatParams;
    [RecurrenceRoutes.Success]: Omit<ResultParams, 'error'>;
    [RecurrenceRoutes.CustomSchedule]: SessionToRepeatParams;
    [RecurrenceRoutes.CustomScheduleSuccess]: ResultParams;
    [RecurringSessionsRoutes.Editing]: { recurrence: RecurringSchedule };
    [RecurringSessionsRoutes.Success]: Omit<ResultParams, 'from'>;
  }
}
