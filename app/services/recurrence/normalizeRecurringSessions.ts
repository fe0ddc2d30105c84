import { LoggerService } from 'app/config/logging/LoggerService';
import type { Identifier } from 'app/services/Identifier';
import { ProfessionalService } from 'app/services/professionals/ProfessionalService';
import type { ProfessionalSummary, RecurringScheduleList } from 'app/services/recurrence/RecurringSchedule';
import { withZone } from 'app/services/withZone';
import { recordsOf } from 'app/utils/recordsOf';

/** The schedules, each with its professional, or without when the professional cannot be fetched. */
export async function normalizeRecurringSessions(
  answer?: RecurringScheduleList | null,
): Promise<RecurringScheduleList> {
  const completed = recordsOf(answer?.recurringSchedules).map(async (schedule) => ({
    ...schedule,
    originSessionDate: withZone(schedule.originSessionDate),
    professional: await fetchSummary(schedule.professionalId),
  }));
  return { recurringSchedules: await Promise.all(completed) };
}

async function fetchSummary(professionalId: Identifier): Promise<ProfessionalSummary | undefined> {
  try {
    const { id, displayName, imageUrl, rating, mainType, license, location, slug } =
      await ProfessionalService.getById(professionalId);
    return { id, displayName, imageUrl, rating, mainType, license, location, slug };
  } catch (error) {
    LoggerService.error(error, { scope: 'normalizeRecurringSessions', professionalId });
    return undefined;
  }
}
