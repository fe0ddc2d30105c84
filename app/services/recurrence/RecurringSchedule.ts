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

/** What a change has made of a schedule. */
export type ChangedSchedule = Partial<RecurringSchedule> & Pick<RecurringSchedule, 'id'>;

export interface RecurringScheduleList {
  recurringSchedules: RecurringSchedule[];
}

/** The session that an offer is about. */
export interface RecurrenceAppointmentData {
  id: Identifier;
  professional: { id?: Identifier; name: string; avatar?: string | null };
  /** Its start: an ISO date-time from the server, and between screens a text in "RECURRENCE.CARD.ORIGINAL_DATE_FORMAT". */
  date: string;
}

export interface RecurrenceValidation {
  /** Set when a recurrence may be offered. */
  recurringSchedule?: boolean;
  data?: { appointment?: RecurrenceAppointmentData };
}

export interface DeletionReason {
  value: string;
  /** The reason's text, or the user's own words. */
  label: string;
}

export interface DeletionResult {
  /** Set when the coming sessions were cancelled as asked. */
  canceledSessions?: unknown;
  /** Shown in place of the app's own text. */
  message?: string;
}
