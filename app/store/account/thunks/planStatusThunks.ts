import { SubscriptionApi } from 'app/services/account/SubscriptionApi';
import { forSameUser } from 'app/services/session/forSameUser';
import type { AppThunk } from 'app/store/AppThunk';
import { currentUserSelector } from 'app/store/account/accountSelectors';
import { SubscriptionActionCreators } from 'app/store/account/SubscriptionActionCreators';
import { DashboardThunks } from 'app/store/dashboard/DashboardThunks';
import { loadPlans } from './loadPlans';

const { cancel, reactivate } = SubscriptionActionCreators.generic;

export function cancelSubscription(id: string, downgradeTo?: string): AppThunk<Promise<void>> {
  const send = () => SubscriptionApi.cancelSubscription(id, downgradeTo);
  return changeStatus({ actions: cancel, send, updatesSearchFilter: true, reloadsDashboard: true });
}

export function reactivateSubscription(id: string): AppThunk<Promise<void>> {
  const send = () => SubscriptionApi.reactivateSubscription(id);
  return changeStatus({ actions: reactivate, send, updatesSearchFilter: true, reloadsDashboard: false });
}

export function cancelCorporateSubscription(id: string): AppThunk<Promise<void>> {
  const send = () => SubscriptionApi.cancelCorporateSubscription(id);
  return changeStatus({ actions: cancel, send, updatesSearchFilter: false, reloadsDashboard: true });
}

interface StatusChange {
  actions: typeof cancel | typeof reactivate;
  send: () => Promise<void>;
  updatesSearchFilter: boolean;
  reloadsDashboard: boolean;
}

function changeStatus({ actions, send, updatesSearchFilter, reloadsDashboard }: StatusChange): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    if (!currentUserSelector(getState())) return;
    dispatch(actions.request());
    await forSameUser(send(), {
      onAnswer() {
        dispatch(actions.success());
        void dispatch(loadPlans({}, { updatesSearchFilter, updatesAnalytics: false }));
        if (reloadsDashboard) void dispatch(DashboardThunks.load(true));
      },
      onFailure: (error) => dispatch(actions.failure(error)),
    });
  };
}
