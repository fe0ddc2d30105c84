import type { Identifier } from 'app/services/Identifier';
import type { AppThunk } from 'app/store/AppThunk';
import { getFilterPersistentState } from 'app/store/account/search-filter/getFilterPersistentState';
import { ensurePlans } from './ensurePlans';

/**
 * The plan that the search prices professionals by, for whoever shows or books one elsewhere. Fails while nobody can say
 * which plans there are.
 */
export function findSearchPlan(): AppThunk<Promise<Identifier | undefined>> {
  return async (dispatch) => {
    await dispatch(ensurePlans());
    return (await getFilterPersistentState())?.subscriptionId ?? undefined;
  };
}
