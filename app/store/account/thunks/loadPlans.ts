import { UsersAnalytics } from 'app/analytics/user/UsersAnalytics';
import { HttpRequestError, INVALID_REFRESH_TOKEN } from 'app/config/http-errors/legacy-http/HttpRequestError';
import { LoggerService } from 'app/config/logging/LoggerService';
import { askUntilAnswered } from 'app/platform/askUntilAnswered';
import type { SubscriptionsResponse } from 'app/services/account/Subscription';
import { SubscriptionApi, type SubscriptionsFilter } from 'app/services/account/SubscriptionApi';
import { forSameUser } from 'app/services/session/forSameUser';
import { watchSessionUser } from 'app/services/session/watchSessionUser';
import type { AppThunk } from 'app/store/AppThunk';
import { SubscriptionActionCreators } from 'app/store/account/SubscriptionActionCreators';
import { setSubscriptionInFilter } from 'app/store/account/search-filter/setSubscriptionInFilter';

const { list } = SubscriptionActionCreators.generic;

interface LoadOptions {
  updatesAnalytics?: boolean;
  /** Raises the notice about a company plan to activate. */
  showWarning?: boolean;
  /** A failure raises no banner, and leaves the store as it is. */
  isSilent?: boolean;
  /** Keeps the user's choice to search among all professionals, without a plan. */
  keepsNoPlan?: boolean;
}

const loads = { begun: 0, newestAnswered: 0 };

/**
 * Loads both lists into the store, even while another load is running. Resolves to them, or to nothing after a failure.
 * An answer that a newer load has overtaken may be from before a change, and is dropped.
 */
export function loadPlans(
  filter: SubscriptionsFilter,
  { updatesAnalytics = true, showWarning = false, isSilent = false, keepsNoPlan }: LoadOptions = {},
): AppThunk<Promise<SubscriptionsResponse | undefined>> {
  return async (dispatch) => {
    loads.begun += 1;
    const number = loads.begun;
    let filterUpdate: Promise<void> | undefined;

    const plans = await forSameUser(SubscriptionApi.getSubscriptions(filter), {
      onAnswer(plans) {
        if (number < loads.newestAnswered) return;
        loads.newestAnswered = number;
        filterUpdate = setSubscriptionInFilter(plans.corporate, plans.subscriptions, keepsNoPlan).catch(logFailure);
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
    await filterUpdate;
    return plans;
  };
}

/**
 * For a load that no screen offers to repeat: at a session's start, and after a change. The plans decide who may search
 * and at what price, so after a failure they are asked for until they have come. The promise ends with the first try.
 */
export function loadPlansForSure(filter: SubscriptionsFilter, options?: LoadOptions): AppThunk<Promise<void>> {
  return async (dispatch) => {
    const isSameUser = watchSessionUser();
    const number = loads.begun + 1;
    if (await dispatch(loadPlans(filter, options))) return;

    // Another load may bring them first, unless it began before the change.
    const isOver = () => !isSameUser() || loads.newestAnswered >= number;
    void askUntilAnswered(async () => {
      if (!isOver()) await dispatch(loadPlans(filter, { ...options, isSilent: true }));
      return isOver();
    });
  };
}

function logFailure(error: unknown): void {
  LoggerService.error(error, { scope: 'loadPlans' });
}
