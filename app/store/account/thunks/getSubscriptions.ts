import type { AppThunk } from 'app/store/AppThunk';
import { currentUserSelector, subscriptionSelector } from 'app/store/account/accountSelectors';
import { SubscriptionActionCreators } from 'app/store/account/SubscriptionActionCreators';
import { loadPlans } from './loadPlans';

/**
 * The screens' load of all the user's plans. It does nothing for a visitor, or while another load is running. After a
 * change made in the app see `reloadPlans`.
 */
export function getSubscriptions(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    if (!currentUserSelector(getState()) || subscriptionSelector(getState()).isLoading) return;
    dispatch(SubscriptionActionCreators.generic.list.request());
    await dispatch(loadPlans({ showActive: false, listAll: true }));
  };
}
