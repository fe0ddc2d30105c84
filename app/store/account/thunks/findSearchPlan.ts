import type { Identifier } from 'app/services/Identifier';
import type { AppThunk } from 'app/store/AppThunk';
import { getFilterPersistentState } from 'app/store/account/search-filter/getFilterPersistentState';
import { ensurePlans } from './ensurePlans';

/**
 * The id of the plan by which the search prices professionals, for other screens that show or book one. Throws when the
 * plans can't be loaded.
 */
export function findSearchPlan(): AppThunk<Promise<Identifier | undefined>> {
  return async (dispatch) => {
    await dispatch(ensurePlans());
    return (await getFilterPersistentState())?.subscriptionId ?? undefined;
  };
}
