import type { Identifier } from 'app/services/Identifier';
import { ReceptionActions } from './ReceptionActions';

// The store keeps the ids as texts, since an id that comes with a link is a text.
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
