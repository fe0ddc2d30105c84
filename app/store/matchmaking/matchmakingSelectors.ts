import type { RootState } from 'app/store/RootState';
import { createSelector } from 'reselect';

const sliceSelector = (state: RootState) => state.matchmaking;

export const matchmakingSelector = createSelector(
  [sliceSelector],
  ({ reasons, editing, isCompleted, dynamicSteps, searchFilterApplied, professionals }) => ({
    reasons,
    editing,
    isCompleted,
    dynamicSteps,
    searchFilterApplied,
    professionals: professionals.data ?? [],
  }),
);

export const matchmakingFiltersSelector = createSelector([sliceSelector], ({ skip, filters }) => ({ skip, filters }));
