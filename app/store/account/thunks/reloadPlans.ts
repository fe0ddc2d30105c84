import type { AppThunk } from 'app/store/AppThunk';
import { SubscriptionActionCreators } from 'app/store/account/SubscriptionActionCreators';
import { loadPlansForSure } from './loadPlans';

/** After a change of the user's plans. It joins no load that is already running, which may still bring the former ones. */
export function reloadPlans(listAll?: boolean): AppThunk<Promise<void>> {
  return async (dispatch) => {
    dispatch(SubscriptionActionCreators.generic.list.request());
    await dispatch(loadPlansForSure({ showActive: false, listAll }));
  };
}
