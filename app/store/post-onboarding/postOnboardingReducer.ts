import type { PostOnboardingResource } from 'app/services/post-onboarding/PostOnboardingResource';
import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import type { PostOnboardingActionCreator } from './PostOnboardingActionCreator';
import { PostOnboardingActions } from './PostOnboardingActions';

export interface PostOnboardingState {
  /** The text to show for the last failed load. */
  error?: string;
  isLoading: boolean;
  resource?: PostOnboardingResource;
  isGoalCompleted: boolean;
}

type Handled = ActionOf<typeof PostOnboardingActionCreator>;

const initialState: PostOnboardingState = { isLoading: false, isGoalCompleted: false };

export const postOnboardingReducer = createReducer<PostOnboardingState, Handled>(initialState, {
  [PostOnboardingActions.RESOURCE_DATA_REQUEST]: (state) => ({ ...state, isLoading: true }),
  [PostOnboardingActions.RESOURCE_DATA_SUCCESS]: (state, { payload }) => ({
    ...state,
    ...payload,
    isLoading: false,
    error: undefined,
  }),
  [PostOnboardingActions.RESOURCE_DATA_FAILURE]: (state, { payload }) => ({ ...state, ...payload, isLoading: false }),
  [PostOnboardingActions.SET_COMPLETE_FLOW]: (state, { payload }) => ({ ...state, ...payload }),
  [PostOnboardingActions.RESET_FLOW]: () => initialState,
});
