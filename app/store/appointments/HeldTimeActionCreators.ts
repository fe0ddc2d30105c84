import type { Identifier } from 'app/services/Identifier';
import { AppointmentActions } from './AppointmentActions';

/** An unpaid booking, which keeps its time for the user. */
export interface HeldTime {
  id: Identifier;
  professionalId: Identifier;
  /** In ISO 8601. A session for right now has none. */
  start?: string;
  /** It was booked on the terms of a plan, which may charge a session that is missed. */
  hasNoShowPrice: boolean;
  /** When it was taken, in milliseconds on the servers' clock. */
  takenAt: number;
}

export const HeldTimeActionCreators = {
  held: (held: HeldTime) => ({ type: AppointmentActions.APPOINTMENT_HELD, payload: held }),
  /** The booking was paid, cancelled or moved, or the server has let go of it. */
  ended: (id: Identifier) => ({ type: AppointmentActions.APPOINTMENT_HOLD_ENDED, payload: { id } }),
};
