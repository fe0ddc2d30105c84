import type {
  ChangedSchedule,
  RecurringSchedule,
  RecurringScheduleList,
} from 'app/services/recurrence/RecurringSchedule';

/** The list as a change has left it, which its next load only confirms. */
export function withChangedRecurrence(
  list: RecurringScheduleList | undefined,
  changed: ChangedSchedule,
): RecurringScheduleList | undefined {
  const change = (schedule: RecurringSchedule) =>
    schedule.id === changed.id ? { ...schedule, ...changed, professional: schedule.professional } : schedule;
  return list && { recurringSchedules: list.recurringSchedules.map(change) };
}
