import { UsersAnalytics } from 'app/analytics/user/UsersAnalytics';
import { LoggerService } from 'app/config/logging/LoggerService';
import type { SubscriptionsResponse } from 'app/services/account/Subscription';
import { SubscriptionApi, type SubscriptionsFilter } from 'app/services/account/SubscriptionApi';
import { forSameUser } from 'app/services/session/forSameUser';
import type { AppThunk } from 'app/store/AppThunk';
import { SubscriptionActionCreators } from 'app/store/account/SubscriptionActionCreators';
import { setSubscriptionInFilter } from 'app/store/account/search-filter/setSubscriptionInFilter';

const { list } = SubscriptionActionCreators.generic;

/** Loads both lists into the store, whatever other load is running. Gives them, or nothing when they did not come. */
export function loadPlans(
  filter: SubscriptionsFilter,
  { updatesSearchFilter = true, updatesAnalytics = true } = {},
): AppThunk<Promise<SubscriptionsResponse | undefined>> {
  return (dispatch) =>
    forSameUser(SubscriptionApi.getSubscriptions(filter), {
      onAnswer(plans) {
        if (updatesSearchFilter) setSubscriptionInFilter(plans.corporate, plans.subscriptions).catch(logFailure);
        dispatch(list.success(plans.corporate, plans.subscriptions));
        if (updatesAnalytics) UsersAnalytics.setUserSubscriptions(plans).catch(logFailure);
      },
      onFailure: (error) => dispatch(list.failure(error)),
    });
}

function logFailure(error: unknown): void {
  LoggerService.error(error, { scope: 'loadPlans' });
}
