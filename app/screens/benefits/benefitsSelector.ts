import type { Subscription } from 'app/services/account/Subscription';
import { corporateSubscriptionsSelector } from 'app/store/account/accountSelectors';
import { dayjs } from 'app/utils/dates';
import { createSelector } from 'reselect';

/** Plans that are still to be activated come first, then the newest. */
export function sortCorporateSubs(a: Subscription, b: Subscription): number {
  if (a.status !== b.status) return a.status === 'incomplete' ? -1 : 1;
  const field = (['currentPeriodStartsAt', 'createdAt'] as const).find((date) => a[date] && b[date]);
  return field ? dayjs(b[field]).diff(a[field]) : 0;
}

export const benefitsSelector = createSelector(corporateSubscriptionsSelector, ({ data, isLoading, error }) => ({
  subscriptions: (data ?? [])
    .filter(({ status }) => status === 'active' || status === 'incomplete')
    .sort(sortCorporateSubs),
  isLoading: Boolean(isLoading),
  /** Without a list the failure must be shown, or it would seem that the person has no benefit. */
  hasFailed: !data && Boolean(error) && !isLoading,
}));
