import type { Identifier } from 'app/services/Identifier';
import type { Professional } from 'app/services/professionals/Professional';

export interface Appointment {
  id: Identifier;
  status: string;
  /** The start, in ISO 8601. */
  day: string;
  dayEnd: string;
  professionalId: Identifier;
  professionalName?: string;
  professional?: Professional;
}

export interface AppointmentPage {
  items: Appointment[];
  total: number;
}
