import { is } from 'app/store/persistence/is';
import type { SlicePersistence } from 'app/store/persistence/SlicePersistence';
import type { PostOnboardingState } from './postOnboardingReducer';

export const postOnboardingPersistence: SlicePersistence<PostOnboardingState> = {
  key: 'postonboarding',
  version: 1,
  whitelist: ['isGoalCompleted'],
  fits: is.partial({ isGoalCompleted: is.boolean }),
};
