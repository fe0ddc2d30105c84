import type { Appointment } from 'app/services/appointments/Appointment';

/** A paid online session, far ahead. */
export function anAppointment(differences: Partial<Appointment> = {}): Appointment {
  return {
    id: 1,
    status: 'paid',
    day: '2099-03-12T18:00:00.000Z',
    dayEnd: '2099-03-12T18:50:00.000Z',
    professionalId: 101,
    professionalName: 'Helena Martins',
    ...differences,
  };
}
