import type { IProfessionalRecord } from 'local-service/data/professionals';
import type { Service } from 'local-service/Service';
import { paidAppointmentsOf } from './appointments';
import { MINUTE_MS } from './durations';
import { findProfessional } from './findProfessional';

/** An appointment as journeys, ratings and the reception see it. */
export interface ISession {
  id: number;
  startsAt: string;
  professional: IProfessionalRecord;
  /** Negative before the start. */
  minutesSinceStart: number;
  isOver: boolean;
}

/** Somebody's paid sessions, past and coming, earliest first. */
export function sessionsOf(service: Service, userId: string): ISession[] {
  return paidAppointmentsOf(service, userId).map(({ id, startsAt, minutes, professionalId }) => {
    const minutesSinceStart = (service.now().getTime() - Date.parse(startsAt)) / MINUTE_MS;
    const professional = findProfessional(professionalId);
    return { id, startsAt, professional, minutesSinceStart, isOver: minutesSinceStart >= minutes };
  });
}
