import type { Identifier } from 'app/services/Identifier';
import { ReceptionActions } from './ReceptionActions';

// The store keeps the ids as texts, since a link brings them so.
export const ReceptionActionCreator = {
  setInvitation: (appointmentId: Identifier, isInvited: boolean) => ({
    type: ReceptionActions.SET_INVITATION,
    payload: { appointmentId: String(appointmentId), isInvited },
  }),
  setCompleteReception: (appointmentId: Identifier) => ({
    type: ReceptionActions.SET_COMPLETE_RECEPTION,
    payload: { appointmentId: String(appointmentId) },
  }),
};
