import type { PostOnboardingResource } from 'app/services/post-onboarding/PostOnboardingResource';
import { PostOnboardingActions } from './PostOnboardingActions';

export const PostOnboardingActionCreator = {
  fetch: {
    request: () => ({ type: PostOnboardingActions.RESOURCE_DATA_REQUEST }),
    success: (resource?: PostOnboardingResource) => ({
      type: PostOnboardingActions.RESOURCE_DATA_SUCCESS,
      payload: { resource },
    }),
    failure: (error: string) => ({ type: PostOnboardingActions.RESOURCE_DATA_FAILURE, payload: { error } }),
  },
  setCompleteFlow: (isGoalCompleted: boolean) => ({
    type: PostOnboardingActions.SET_COMPLETE_FLOW,
    payload: { isGoalCompleted },
  }),
  resetFlow: () => ({ type: PostOnboardingActions.RESET_FLOW }),
};
