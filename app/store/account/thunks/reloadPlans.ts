import type { AppThunk } from 'app/store/AppThunk';
import { SubscriptionActionCreators } from 'app/store/account/SubscriptionActionCreators';
import { DashboardThunks } from 'app/store/dashboard/DashboardThunks';
import { LibraryThunks } from 'app/store/library/LibraryThunks';
import { loadPlansForSure } from './loadPlans';

/** After a change of the user's plans. It joins no load that is already running, which may still bring the former ones. */
export function reloadPlans(listAll?: boolean): AppThunk<Promise<void>> {
  return async (dispatch) => {
    dispatch(SubscriptionActionCreators.generic.list.request());
    await dispatch(loadPlansForSure({ showActive: false, listAll }));
  };
}

/** For a change that may unlock contents. */
export function reloadPlansWithContent(): AppThunk {
  return (dispatch) => {
    void dispatch(reloadPlans(true));
    void dispatch(LibraryThunks.loadLibrary());
    void dispatch(DashboardThunks.load(true));
  };
}
