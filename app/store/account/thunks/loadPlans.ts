import { UsersAnalytics } from 'app/analytics/user/UsersAnalytics';
import { HttpRequestError, INVALID_REFRESH_TOKEN } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { LoggerService } from 'app/config/logging/LoggerService';
import type { SubscriptionsResponse } from 'app/services/account/Subscription';
import { SubscriptionApi, type SubscriptionsFilter } from 'app/services/account/SubscriptionApi';
import { forSameUser } from 'app/services/session/forSameUser';
import { watchSessionUser } from 'app/services/session/watchSessionUser';
import type { AppThunk } from 'app/store/AppThunk';
import { companyPlansSelector } from 'app/store/account/accountSelectors';
import { SubscriptionActionCreators } from 'app/store/account/SubscriptionActionCreators';
import { setSubscriptionInFilter } from 'app/store/account/search-filter/setSubscriptionInFilter';
import { askUntilAnswered } from 'app/utils/askUntilAnswered';

const { list } = SubscriptionActionCreators.generic;

interface LoadOptions {
  updatesSearchFilter?: boolean;
  updatesAnalytics?: boolean;
  /** Raises the notice about a company plan to activate. */
  showWarning?: boolean;
  /** A failure raises no banner, and the store goes on telling of the one before. */
  isSilent?: boolean;
}

const loads = { begun: 0, newestAnswered: 0 };

/**
 * Loads both lists into the store, whatever other load is running. Gives them, or nothing when they did not come.
 * An answer that a newer load has overtaken may be from before a change, and is dropped.
 */
export function loadPlans(
  filter: SubscriptionsFilter,
  { updatesSearchFilter = true, updatesAnalytics = true, showWarning = false, isSilent = false }: LoadOptions = {},
): AppThunk<Promise<SubscriptionsResponse | undefined>> {
  return (dispatch) => {
    loads.begun += 1;
    const number = loads.begun;

    return forSameUser(SubscriptionApi.getSubscriptions(filter), {
      onAnswer(plans) {
        if (number < loads.newestAnswered) return;
        loads.newestAnswered = number;
        if (updatesSearchFilter) setSubscriptionInFilter(plans.corporate, plans.subscriptions).catch(logFailure);
        dispatch(list.success(plans.corporate, plans.subscriptions));
        if (updatesAnalytics) UsersAnalytics.setUserSubscriptions(plans).catch(logFailure);
        if (showWarning && plans.corporate[0]?.active === false) dispatch(SubscriptionActionCreators.modal.show());
      },
      onFailure(error) {
        const isSessionRefused = error instanceof HttpRequestError && error.type === INVALID_REFRESH_TOKEN;
        if (isSilent && !isSessionRefused) logFailure(error);
        else if (number > loads.newestAnswered) dispatch(list.failure(error));
      },
    });
  };
}

/**
 * For a load that no screen offers to repeat: at a session's start, and after a change. The plans decide who may search
 * and at what price, so after a failure they are asked for until they have come. It ends with the first try.
 */
export function loadPlansForSure(filter: SubscriptionsFilter, options?: LoadOptions): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const isSameUser = watchSessionUser();
    if (await dispatch(loadPlans(filter, options))) return;

    const held = companyPlansSelector(getState());
    const isOver = () => !isSameUser() || companyPlansSelector(getState()) !== held;
    void askUntilAnswered(async () => {
      if (!isOver()) await dispatch(loadPlans(filter, { ...options, isSilent: true }));
      return isOver();
    });
  };
}

function logFailure(error: unknown): void {
  LoggerService.error(error, { scope: 'loadPlans' });
}
