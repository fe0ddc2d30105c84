import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { Environment } from 'app/config/environment/Environment';
import type { AppointmentStatus } from 'app/config/tables/AppointmentStatuses';
import type { Appointment } from 'app/services/appointments/Appointment';
import { parseInstant } from 'app/services/appointments/parseInstant';
import { proposedStartOf } from 'app/services/appointments/proposedStartOf';

/** The statuses in which a session waits for the user. */
const WAITING_BADGES = {
  new: 'AWAITING_PAYMENT',
  reserved: 'AWAITING_PAYMENT',
  invite: 'SESSION_INVITATION',
  reschedule: 'RESCHEDULING_REQUEST',
} as const;

const isWaiting = (status: AppointmentStatus): status is keyof typeof WAITING_BADGES => status in WAITING_BADGES;

export function cardLook({ status, recurringScheduleId }: Appointment) {
  return {
    badges: [
      ...(recurringScheduleId ? ['RECURRING_SCHEDULING' as const] : []),
      ...(isWaiting(status) ? [WAITING_BADGES[status]] : []),
    ],
    isCardInverted: isWaiting(status),
  };
}

export function getTrackingFromMySessionToCheckout(status: AppointmentStatus): string {
  if (status === 'new') return FROM_TYPE.MySessionsWaitPayment;
  return status === 'invite' ? FROM_TYPE.MySessionsInvite : FROM_TYPE.MySessions;
}

/** What the events about a session say of it. */
export function sessionPayload({ id, professionalId, professionalAddress }: Appointment) {
  return { sessionId: id, professionalId, sessionType: professionalAddress ? 'in-person' : 'online' };
}

export function formatDayAppointment(appointment: Appointment, isReschedule?: boolean) {
  const start = parseInstant((isReschedule && proposedStartOf(appointment)) || appointment.day);
  return { dayFormatted: start.format('DD/MM/YY'), hourFormatted: start.format('HH:mm') };
}

/** There is no "too early": the server decides that. */
export function isTooLateToStart(day: string, now: number): boolean {
  const wholeMinutes = Math.trunc((now - parseInstant(day).valueOf()) / 60_000);
  return wholeMinutes > Environment.MarginAfterAppointmentStart;
}

/** For each professional, the first of their sessions in the list. */
export function getProfessionalSuggestionsByHistory(history: readonly Appointment[], limit = 5): Appointment[] {
  const suggestions = new Map<unknown, Appointment>();
  for (const session of history) {
    if (suggestions.size === limit) break;
    if (!suggestions.has(session.professionalId)) suggestions.set(session.professionalId, session);
  }
  return [...suggestions.values()];
}
