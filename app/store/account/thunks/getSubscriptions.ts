import type { AppThunk } from 'app/store/AppThunk';
import { currentUserSelector, subscriptionSelector } from 'app/store/account/accountSelectors';
import { SubscriptionActionCreators } from 'app/store/account/SubscriptionActionCreators';
import { DashboardThunks } from 'app/store/dashboard/DashboardThunks';
import { LibraryThunks } from 'app/store/library/LibraryThunks';
import { loadPlans } from './loadPlans';

/**
 * The screens' load of the user's plans. It does nothing for a visitor, or while another load is running.
 * `showWarning` raises the notice about a company plan to activate; `reloadContent` is for changes that unlock contents.
 * After a change made in the app see `reloadPlans`.
 */
export function getSubscriptions(
  showWarning = false,
  showActive?: boolean,
  listAll?: boolean,
  reloadContent = false,
): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    if (!currentUserSelector(getState()) || subscriptionSelector(getState()).isLoading) return;

    dispatch(SubscriptionActionCreators.generic.list.request());
    const plans = await dispatch(loadPlans({ showActive, listAll }, { showWarning }));
    if (!plans || !reloadContent) return;
    await dispatch(LibraryThunks.loadLibrary());
    await dispatch(DashboardThunks.load(true));
  };
}
