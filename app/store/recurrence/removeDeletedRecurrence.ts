import type { Identifier } from 'app/services/Identifier';
import type { RecurringScheduleList } from 'app/services/recurrence/RecurringSchedule';

export function removeDeletedRecurrence(
  list: RecurringScheduleList | undefined,
  deletedId: Identifier,
): RecurringScheduleList | undefined {
  return list && { recurringSchedules: list.recurringSchedules.filter(({ id }) => id !== deletedId) };
}
