import { actionTypes } from 'app/store/actionTypes';

export const PostOnboardingActions = actionTypes(
  ['RESOURCE_DATA_REQUEST', 'RESOURCE_DATA_SUCCESS', 'RESOURCE_DATA_FAILURE', 'SET_COMPLETE_FLOW', 'RESET_FLOW'],
  'PostOnboardingActions::',
);
