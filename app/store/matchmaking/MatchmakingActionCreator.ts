import type { Professional } from 'app/services/professionals/Professional';
import { MatchmakingActions } from './MatchmakingActions';
import type { MatchmakingFilters, MatchmakingState } from './MatchmakingState';

export const MatchmakingActionCreator = {
  professionals: {
    request: () => ({ type: MatchmakingActions.PROFESSIONALS_DATA_REQUEST }),
    success: (data: Professional[], appliedFilters: MatchmakingState['searchFilterApplied']) => ({
      type: MatchmakingActions.PROFESSIONALS_DATA_SUCCESS,
      payload: { data, appliedFilters },
    }),
    failure: (error: unknown) => ({ type: MatchmakingActions.PROFESSIONALS_DATA_FAILURE, payload: { error } }),
  },
  setFormComplete: (isCompleted: boolean) => ({ type: MatchmakingActions.SET_FORM_COMPLETE, payload: { isCompleted } }),
  setFormEdit: (editing: boolean) => ({ type: MatchmakingActions.SET_FORM_EDIT, payload: { editing } }),
  updateFilters: (filter: Partial<MatchmakingFilters>) => ({
    type: MatchmakingActions.UPDATE_FILTERS,
    payload: { filter },
  }),
  setReasons: (data: MatchmakingState['reasons']) => ({ type: MatchmakingActions.SET_REASONS, payload: { data } }),
  resetForm: () => ({ type: MatchmakingActions.RESET_FORM }),
  setSkip: (skip: number) => ({ type: MatchmakingActions.SET_SKIP, payload: { skip } }),
  setDynamicSteps: (steps: MatchmakingState['dynamicSteps']) => ({
    type: MatchmakingActions.SET_DYNAMIC_STEPS,
    payload: { steps },
  }),
};
