import type { AppThunk } from 'app/store/AppThunk';
import { arePlansAwaitedSelector } from 'app/store/account/planSelectors';
import { loadPlans } from './loadPlans';

/** Loads the plans if they are still to come, and throws if that fails. A visitor has none to wait for. */
export function ensurePlans(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    if (arePlansAwaitedSelector(getState())) {
      await dispatch(loadPlans({ showActive: true, listAll: true }, { isSilent: true }));
    }
    if (arePlansAwaitedSelector(getState())) throw new Error('The plans did not come');
  };
}
