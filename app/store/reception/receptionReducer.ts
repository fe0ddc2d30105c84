import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import { SESSION_USER_CHANGED, type SessionUserChanged } from 'app/store/sessionUserChanged';
import type { ReceptionActionCreator } from './ReceptionActionCreator';
import { ReceptionActions } from './ReceptionActions';

interface ReceptionState {
  /** The first questionnaire has just been sent, so the calls to fill it in go away at once. */
  isCompleted: boolean;
}

type Handled = ActionOf<typeof ReceptionActionCreator> | SessionUserChanged;

const initialState: ReceptionState = { isCompleted: false };

export const receptionReducer = createReducer<ReceptionState, Handled>(initialState, {
  [ReceptionActions.SET_COMPLETE_RECEPTION]: (_state, { payload }) => payload,
  [SESSION_USER_CHANGED]: () => initialState,
});
