import { SubscriptionApi } from 'app/services/account/SubscriptionApi';
import { watchSessionUser } from 'app/services/session/watchSessionUser';
import type { AppThunk } from 'app/store/AppThunk';
import { currentUserSelector } from 'app/store/account/accountSelectors';
import { SubscriptionActionCreators } from 'app/store/account/SubscriptionActionCreators';
import { DashboardThunks } from 'app/store/dashboard/DashboardThunks';
import { loadPlansForSure } from './loadPlans';
import { refreshPlans } from './reloadPlans';

const { cancel, reactivate } = SubscriptionActionCreators.generic;

export function cancelSubscription(id: string, downgradeTo?: string): AppThunk<Promise<void>> {
  const send = () => SubscriptionApi.cancelSubscription(id, downgradeTo);
  return changeStatus({ actions: cancel, send, reloadsDashboard: true });
}

export function reactivateSubscription(id: string): AppThunk<Promise<void>> {
  const send = () => SubscriptionApi.reactivateSubscription(id);
  return changeStatus({ actions: reactivate, send, reloadsDashboard: false });
}

export function cancelCorporateSubscription(id: string): AppThunk<Promise<void>> {
  const send = () => SubscriptionApi.cancelCorporateSubscription(id);
  return changeStatus({ actions: cancel, send, reloadsDashboard: true });
}

interface StatusChange {
  actions: typeof cancel | typeof reactivate;
  send: () => Promise<void>;
  reloadsDashboard: boolean;
}

/** Ends only when the new list has come, and keeps the store busy: the old list would offer the same change again. */
function changeStatus({ actions, send, reloadsDashboard }: StatusChange): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    if (!currentUserSelector(getState())) return;
    const isSameUser = watchSessionUser();
    dispatch(actions.request());
    try {
      await send();
    } catch (error) {
      if (!isSameUser()) return;
      dispatch(actions.failure(error));
      // The plan may have ended meanwhile, or have been changed on another phone.
      return dispatch(refreshPlans());
    }
    if (!isSameUser()) return;
    if (reloadsDashboard) void dispatch(DashboardThunks.load(true));
    await dispatch(loadPlansForSure({}, { updatesAnalytics: false }));
    if (isSameUser()) dispatch(actions.success());
  };
}
