import type { IAppointmentRecord } from 'local-service/data/appointments';
import type { IProfessionalRecord } from 'local-service/data/professionals';
import { HOUR_MS, MINUTE_MS, SAO_PAULO_OFFSET_MS } from './durations';

export const SLOT_MS = 50 * MINUTE_MS;

/** The starts that the weekly hours give between two instants, both included. */
export function workingTimes({ weeklyHours }: IProfessionalRecord, from: Date, to: Date): Date[] {
  const starts: Date[] = [];
  for (let time = Math.ceil(from.getTime() / HOUR_MS) * HOUR_MS; time <= to.getTime(); time += HOUR_MS) {
    const clock = new Date(time + SAO_PAULO_OFFSET_MS);
    if (weeklyHours[clock.getUTCDay()]?.includes(clock.getUTCHours())) starts.push(new Date(time));
  }
  return starts;
}

/** A time that the professional has proposed is held like one that is booked. */
export function isTaken(appointments: IAppointmentRecord[], professionalId: number, start: Date): boolean {
  return appointments
    .filter((held) => held.professionalId === professionalId && held.status !== 'cancelled')
    .flatMap(({ startsAt, proposedStart }) => (proposedStart ? [startsAt, proposedStart] : [startsAt]))
    .some((heldStart) => Math.abs(Date.parse(heldStart) - start.getTime()) < SLOT_MS);
}
