import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import { SESSION_USER_CHANGED, type SessionUserChanged } from 'app/store/sessionUserChanged';
import { LOG_OUT_CLEANUP_SUCCESS, type SignedOut } from 'app/store/signedOut';
import type { RecurrenceActionCreator } from './RecurrenceActionCreator';
import { RecurrenceActions as Types } from './RecurrenceActions';
import type { RecurrenceState } from './RecurrenceState';
import { removeDeletedRecurrence } from './removeDeletedRecurrence';
import { withChangedRecurrence } from './withChangedRecurrence';
import { withKnownProfessionals } from './withKnownProfessionals';

type Handled = ActionOf<typeof RecurrenceActionCreator> | SessionUserChanged | SignedOut;

const IDLE = { isLoading: false };
const BUSY = { isLoading: true };

const initialState: RecurrenceState = {
  isConfirmed: false,
  isDeleted: false,
  validate: IDLE,
  schedule: IDLE,
  fetch: IDLE,
  exclude: IDLE,
  customSchedule: { isConfirmed: false },
  edit: { isConfirmed: false, isLoading: false },
};

const chooseForCustom = (
  state: RecurrenceState,
  { payload }: { payload: Partial<RecurrenceState['customSchedule']> },
) => ({ ...state, customSchedule: { ...state.customSchedule, ...payload } });

const changeEdit = (state: RecurrenceState, fields: Partial<RecurrenceState['edit']>) => ({
  ...state,
  edit: { ...state.edit, ...fields },
});

/** Forgets choices and outcomes. A running request stays marked as such, or a second press would send it again. */
const clear = ({ recurringSessions, selected, ...state }: RecurrenceState): RecurrenceState => ({
  ...initialState,
  recurringSessions,
  // The sheet to delete this series may open again when the user returns to its screen.
  selected,
  validate: state.validate,
  schedule: state.schedule,
  fetch: { isLoading: state.fetch.isLoading },
  exclude: state.exclude,
  edit: { ...initialState.edit, isLoading: state.edit.isLoading },
});

const keepOnlyList = ({ recurringSessions }: RecurrenceState) => ({ ...initialState, recurringSessions });

export const recurrenceReducer = createReducer<RecurrenceState, Handled>(initialState, {
  [Types.VALIDATE_RECURRING_REQUEST]: (state) => ({ ...state, validate: BUSY }),
  [Types.VALIDATE_RECURRING_SUCCESS]: (state, { payload }) => ({
    ...state,
    ...payload,
    validate: IDLE,
    error: undefined,
  }),
  [Types.VALIDATE_RECURRING_FAILURE]: (state, { payload }) => ({
    ...state,
    ...payload,
    validate: IDLE,
    data: undefined,
  }),

  [Types.SET_RECURRENCE_FREQUENCY]: (state, { payload }) => ({ ...state, ...payload }),
  [Types.SET_RECURRENCE_CONFIRMATION]: (state, { payload }) => ({ ...state, ...payload }),
  [Types.SET_RECURRENCE_CUSTOM_DATE]: chooseForCustom,
  [Types.SET_RECURRENCE_CUSTOM_FREQUENCY]: chooseForCustom,
  [Types.SET_RECURRENCE_CUSTOM_CONFIRMATION]: chooseForCustom,
  [Types.RECURRING_SCHEDULE_REQUEST]: (state) => ({ ...state, schedule: BUSY }),
  [Types.RECURRING_SCHEDULE_SUCCESS]: (state, { payload }) => ({
    ...state,
    ...payload,
    schedule: IDLE,
    error: undefined,
  }),
  [Types.RECURRING_SCHEDULE_FAILURE]: (state, { payload }) => ({
    ...state,
    ...payload,
    schedule: IDLE,
    recurrence: undefined,
  }),

  [Types.RECURRING_SESSIONS_REQUEST]: (state) => ({ ...state, fetch: BUSY, isDeleted: false, error: undefined }),
  [Types.RECURRING_SESSIONS_SUCCESS]: (state, { payload }) => ({
    ...state,
    fetch: IDLE,
    error: undefined,
    recurringSessions: withKnownProfessionals(payload.data, state.recurringSessions),
  }),
  [Types.RECURRING_SESSIONS_FAILURE]: (state, { payload }) => ({ ...state, fetch: { ...IDLE, ...payload } }),

  [Types.SET_SELECTED_RECURRENCE]: (state, { payload }) => ({ ...state, selected: payload.recurrence }),
  [Types.DELETE_RECURRENCE_REQUEST]: (state) => ({ ...state, exclude: BUSY, isDeleted: false, error: undefined }),
  [Types.DELETE_RECURRENCE_SUCCESS]: (state, { payload }) => ({
    ...state,
    exclude: IDLE,
    error: undefined,
    isDeleted: true,
    selected: undefined,
    recurringSessions: removeDeletedRecurrence(state.recurringSessions, payload.recurringScheduleId),
  }),
  [Types.DELETE_RECURRENCE_FAILURE]: (state, { payload }) => ({
    ...state,
    ...payload,
    exclude: IDLE,
    isDeleted: false,
    selected: undefined,
  }),

  [Types.SET_RECURRENCE_EDITING_DATE]: (state, { payload }) => changeEdit(state, payload),
  [Types.SET_RECURRENCE_EDITING_FREQUENCY]: (state, { payload }) => changeEdit(state, payload),
  [Types.SET_RECURRENCE_EDITING_CONFIRMATION]: (state, { payload }) => changeEdit(state, payload),
  [Types.RECURRENCE_EDITING_REQUEST]: (state) => changeEdit(state, BUSY),
  [Types.RECURRENCE_EDITING_SUCCESS]: (state, { payload }) => ({
    ...changeEdit(state, { ...payload, ...IDLE, error: undefined }),
    recurringSessions: withChangedRecurrence(state.recurringSessions, payload.recurrence),
  }),
  [Types.RECURRENCE_EDITING_FAILURE]: (state, { payload }) =>
    changeEdit(state, { ...payload, ...IDLE, recurrence: undefined }),

  [Types.CLEAR]: clear,
  // A request that a sign-out has cut off never reports its end.
  [LOG_OUT_CLEANUP_SUCCESS]: keepOnlyList,
  [SESSION_USER_CHANGED]: () => initialState,
});
