import type { AppThunk } from 'app/store/AppThunk';
import { currentUserSelector } from 'app/store/account/accountSelectors';
import { SubscriptionActionCreators } from 'app/store/account/SubscriptionActionCreators';
import { DashboardThunks } from 'app/store/dashboard/DashboardThunks';
import { LibraryThunks } from 'app/store/library/LibraryThunks';
import { loadPlansForSure } from './loadPlans';

/** For after a change of the user's plans. It joins no running load, which may still bring the plans as they were. */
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

/**
 * For plans that may have changed without the user's doing. No screen shows this load as busy or as failed, and a
 * search among all professionals goes on.
 */
export function refreshPlans(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    if (!currentUserSelector(getState())) return;
    await dispatch(loadPlansForSure({ showActive: false, listAll: true }, { isSilent: true, keepsNoPlan: true }));
  };
}

/**
 * After the user has booked, moved or cancelled sessions. The home shows the next one. A plan has paid with a credit,
 * or got one back, and the search shows what the plan still pays.
 */
export function reloadAfterSessionChange(): AppThunk {
  return (dispatch) => {
    void dispatch(DashboardThunks.load(true));
    void dispatch(refreshPlans());
  };
}
