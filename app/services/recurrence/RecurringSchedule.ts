import type { Appointment } from 'app/services/appointments/Appointment';
import type { Identifier } from 'app/services/Identifier';
import type { Professional } from 'app/services/professionals/Professional';

export type ProfessionalSummary = Pick<
  Professional,
  'id' | 'displayName' | 'imageUrl' | 'rating' | 'mainType' | 'license' | 'location' | 'slug'
>;

export interface RecurringSchedule {
  /** 0 is a valid id. */
  id: Identifier;
  /** "WEEKLY", "BIWEEKLY" or "MONTHLY", in any letter case. */
  frequency: string;
  /** The session that the schedule was made from. */
  originSessionDate: string;
  professionalId: Identifier;
  professionalAddress?: unknown;
  /** There while the server is still processing the schedule. */
  blockedAt?: string;
  /** Added by the app; a schedule without it is not listed. */
  professional?: ProfessionalSummary;
}

export interface RecurringScheduleList {
  recurringSchedules: RecurringSchedule[];
}

export interface RecurrenceValidation {
  /** Set when a recurrence may be offered. */
  recurringSchedule?: unknown;
  data?: { appointment?: Appointment };
}
