import type {
  ChangedSchedule,
  RecurringSchedule,
  RecurringScheduleList,
} from 'app/services/recurrence/RecurringSchedule';

/** The list with this schedule changed, so that no screen has to wait for the next load. */
export function withChangedRecurrence(
  list: RecurringScheduleList | undefined,
  changed: ChangedSchedule,
): RecurringScheduleList | undefined {
  const change = (schedule: RecurringSchedule) =>
    schedule.id === changed.id ? { ...schedule, ...changed, professional: schedule.professional } : schedule;
  return list && { recurringSchedules: list.recurringSchedules.map(change) };
}
