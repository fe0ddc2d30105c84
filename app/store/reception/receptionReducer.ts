import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import { SESSION_USER_CHANGED, type SessionUserChanged } from 'app/store/sessionUserChanged';
import type { ReceptionActionCreator } from './ReceptionActionCreator';
import { ReceptionActions } from './ReceptionActions';

interface ReceptionState {
  /** By appointment: whether it invites to its first questions, as the server last said. */
  invitations: Partial<Record<string, boolean>>;
  /** The appointments whose first questions have been sent in this run: their invitations go away at once. */
  completedIds: string[];
}

type Handled = ActionOf<typeof ReceptionActionCreator> | SessionUserChanged;

const initialState: ReceptionState = { invitations: {}, completedIds: [] };

export const receptionReducer = createReducer<ReceptionState, Handled>(initialState, {
  [ReceptionActions.SET_INVITATION]: (state, { payload }) => ({
    ...state,
    invitations: { ...state.invitations, [payload.appointmentId]: payload.isInvited },
  }),
  [ReceptionActions.SET_COMPLETE_RECEPTION]: (state, { payload }) => ({
    ...state,
    completedIds: [...state.completedIds, payload.appointmentId],
  }),
  [SESSION_USER_CHANGED]: () => initialState,
});
