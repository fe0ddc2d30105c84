import { I18n } from 'app/config/translations/I18n';
import { withZone } from 'app/services/withZone';
import type { RecurrenceValidation } from './RecurringSchedule';

/** A session without its start can't be repeated: nothing is offered. A nameless professional gets a general name. */
export function readValidation(answer: RecurrenceValidation): RecurrenceValidation {
  const appointment = answer?.data?.appointment;
  if (!appointment) return answer;
  if (!appointment.id || !appointment.date) return { recurringSchedule: false };
  const { professional, date } = appointment;
  const named = { ...professional, name: professional?.name || I18n.t('UTILS.UNNAMED_PROFESSIONAL') };
  return { ...answer, data: { appointment: { ...appointment, date: withZone(date), professional: named } } };
}
