import type { RecurringScheduleList } from 'app/services/recurrence/RecurringSchedule';

/** A professional who could not be fetched this time is taken from the former list, or the series would go out of sight. */
export function withKnownProfessionals(
  { recurringSchedules }: RecurringScheduleList,
  former: RecurringScheduleList | undefined,
): RecurringScheduleList {
  const known = new Map(
    former?.recurringSchedules.map(({ professionalId, professional }) => [professionalId, professional]),
  );
  return {
    recurringSchedules: recurringSchedules.map((schedule) => ({
      ...schedule,
      professional: schedule.professional ?? known.get(schedule.professionalId),
    })),
  };
}
