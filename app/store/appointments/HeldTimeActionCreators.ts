import type { Identifier } from 'app/services/Identifier';
import { AppointmentActions } from './AppointmentActions';

/** An unpaid booking, which keeps its time for the user. */
export interface HeldTime {
  id: Identifier;
  professionalId: Identifier;
  /** In ISO 8601. Absent for a session that begins right away. */
  start?: string;
  /** The session was booked on a plan that charges the person if they miss it. */
  hasNoShowPrice: boolean;
  /** When the user booked it, in milliseconds on the servers' clock. */
  takenAt: number;
}

export const HeldTimeActionCreators = {
  held: (held: HeldTime) => ({ type: AppointmentActions.APPOINTMENT_HELD, payload: held }),
  /** The booking was paid, cancelled or moved, or the server no longer keeps its time. */
  ended: (id: Identifier) => ({ type: AppointmentActions.APPOINTMENT_HOLD_ENDED, payload: { id } }),
};
