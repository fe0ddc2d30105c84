import type { AppThunk } from 'app/store/AppThunk';
import { arePlansAwaitedSelector } from 'app/store/account/planSelectors';
import { loadPlans } from './loadPlans';

/** For whoever cannot go on without the plans. Fails when they still do not come; a visitor has none to wait for. */
export function ensurePlans(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    if (arePlansAwaitedSelector(getState())) {
      await dispatch(loadPlans({ showActive: true, listAll: true }, { isSilent: true }));
    }
    if (arePlansAwaitedSelector(getState())) throw new Error('The plans did not come');
  };
}
