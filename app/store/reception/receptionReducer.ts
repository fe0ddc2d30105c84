import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import { SESSION_USER_CHANGED, type SessionUserChanged } from 'app/store/sessionUserChanged';
import type { ReceptionActionCreator } from './ReceptionActionCreator';
import { ReceptionActions } from './ReceptionActions';

interface ReceptionState {
  /** By appointment: whether the user may answer the questions before the session, as the server last said. */
  invitations: Partial<Record<string, boolean>>;
  /** The appointments whose questions were answered in this run of the app: they are no longer offered. */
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
