import type {
  ChangedSchedule,
  RecurrenceValidation,
  RecurringSchedule,
  RecurringScheduleList,
} from 'app/services/recurrence/RecurringSchedule';
import type { Dayjs } from 'dayjs';

interface ScheduleChoices {
  /** The confirmation sheet is open. */
  isConfirmed: boolean;
  date?: Dayjs;
  frequency?: string;
}

/** Errors here are texts to show, never the request's own error. */
export interface RecurrenceState extends Omit<ScheduleChoices, 'date'> {
  error?: string;

  validate: { isLoading: boolean };
  data?: RecurrenceValidation;

  schedule: { isLoading: boolean };
  customSchedule: ScheduleChoices;
  /** The schedule that was created last. */
  recurrence?: RecurringSchedule;

  fetch: { isLoading: boolean; error?: string };
  recurringSessions?: RecurringScheduleList;

  exclude: { isLoading: boolean };
  /** The schedule whose deletion sheet is open. */
  selected?: RecurringSchedule;
  isDeleted: boolean;

  edit: ScheduleChoices & { isLoading: boolean; recurrence?: ChangedSchedule; error?: string };
}
