import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import { SESSION_USER_CHANGED, type SessionUserChanged } from 'app/store/sessionUserChanged';
import { defaultFilters } from './defaultFilters';
import type { MatchmakingActionCreator } from './MatchmakingActionCreator';
import { MatchmakingActions } from './MatchmakingActions';
import type { MatchmakingState } from './MatchmakingState';

type Handled = ActionOf<typeof MatchmakingActionCreator> | SessionUserChanged;

const emptyForm = { skip: 0, filters: defaultFilters, professionals: { isLoading: false } };

const initialState: MatchmakingState = { ...emptyForm, isCompleted: false, editing: false };

export const matchmakingReducer = createReducer<MatchmakingState, Handled>(initialState, {
  [MatchmakingActions.PROFESSIONALS_DATA_REQUEST]: (state) => ({
    ...state,
    professionals: { ...state.professionals, isLoading: true },
  }),
  [MatchmakingActions.PROFESSIONALS_DATA_SUCCESS]: (state, { payload }) => ({
    ...state,
    professionals: { data: payload.data, isLoading: false },
    searchFilterApplied: payload.appliedFilters,
  }),
  [MatchmakingActions.PROFESSIONALS_DATA_FAILURE]: (state, { payload }) => ({
    ...state,
    professionals: { error: payload.error, isLoading: false },
    searchFilterApplied: undefined,
  }),
  [MatchmakingActions.SET_FORM_COMPLETE]: (state, { payload }) => ({ ...state, ...payload }),
  [MatchmakingActions.SET_FORM_EDIT]: (state, { payload }) => ({ ...state, ...payload }),
  [MatchmakingActions.UPDATE_FILTERS]: (state, { payload }) => ({
    ...state,
    filters: { ...state.filters, ...payload.filter },
  }),
  [MatchmakingActions.SET_REASONS]: (state, { payload }) => ({ ...state, reasons: payload.data }),
  [MatchmakingActions.RESET_FORM]: (state) => ({ ...state, ...emptyForm }),
  [MatchmakingActions.SET_SKIP]: (state, { payload }) => ({ ...state, ...payload }),
  [MatchmakingActions.SET_DYNAMIC_STEPS]: (state, { payload }) => ({ ...state, dynamicSteps: payload.steps }),
  [SESSION_USER_CHANGED]: () => initialState,
});
