import isEqual from 'fast-deep-equal';
import { createSelectorCreator, lruMemoize } from 'reselect';

/**
 * `createSelector` for inputs that change more often than the result: while the result stays equal, it stays the same
 * object too, and nothing is redrawn. Comparing is cheap as long as unchanged parts keep their identity.
 */
export const createStableSelector = createSelectorCreator({
  memoize: lruMemoize,
  memoizeOptions: { resultEqualityCheck: isEqual },
  argsMemoize: lruMemoize,
});
