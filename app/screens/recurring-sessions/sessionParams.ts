import type { SessionToRepeatParams } from 'app/navigation/routes/recurring-sessions';
import type { RecurrenceAppointmentData } from 'app/services/recurrence/RecurringSchedule';

export const shouldUseDataFromParams = (params: SessionToRepeatParams) =>
  [params.id, params.professionalId, params.professionalName, params.professionalPicture, params.day].every(Boolean);

/** `undefined` for a link that names no session or no professional. */
export function sessionOfParams(params: SessionToRepeatParams): RecurrenceAppointmentData | undefined {
  const { id, day = '', professionalId, professionalName = '', professionalPicture } = params;
  if (!id || !professionalId) return undefined;
  return { id, professional: { id: professionalId, name: professionalName, avatar: professionalPicture }, date: day };
}

/** A copy whose long texts are cut. */
export function truncateObjectValues(object: object = {}, maxLength = 100): Record<string, unknown> {
  const cut = (value: unknown) => (typeof value === 'string' ? value.slice(0, maxLength) : value);
  return Object.fromEntries(Object.entries(object).map(([key, value]) => [key, cut(value)]));
}
