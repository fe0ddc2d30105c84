import type { Identifier } from 'app/services/Identifier';
import { ReceptionActions } from './ReceptionActions';

export const ReceptionActionCreator = {
  setCompleteReception: (appointmentId: Identifier) => ({
    type: ReceptionActions.SET_COMPLETE_RECEPTION,
    // A link brings it as a text.
    payload: { appointmentId: String(appointmentId) },
  }),
};
