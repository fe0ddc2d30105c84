import type { Subscription } from 'app/services/account/Subscription';
import type { Identifier } from 'app/services/Identifier';

const isActive = ({ status }: Subscription) => status === 'active';

/** A "master" plan of coordinated care pays no sessions by itself. */
export function filterCorporateSubscriptionsActive(corporate: Subscription[] = []): Subscription[] {
  return corporate.filter(
    (subscription) => isActive(subscription) && subscription.plan.coordinatedCareType !== 'master',
  );
}

export const filterOwnSubscriptionsActive = (own: Subscription[] = []) => own.filter(isActive);

const paysForSessions = ({ credits }: Subscription) => (credits?.available ?? 0) > 0;

/** A membership that only opens contents comes last: with it, people would pay sessions that another plan covers. */
function usableIds(corporate?: Subscription[], own?: Subscription[]): string[] {
  const active = filterOwnSubscriptionsActive(own);
  const paying = active.filter(paysForSessions);
  const usable = [...filterCorporateSubscriptionsActive(corporate), ...(paying.length > 0 ? paying : active)];
  return usable.map(({ id }) => id);
}

/** The subscription that prices the search unless the user chooses another. A company's comes first. */
export function filterSelectSubscription(corporate?: Subscription[], own?: Subscription[]): string | null {
  return usableIds(corporate, own)[0] ?? null;
}

/** A choice that is still usable is never replaced. */
export function checkIfCanUpdateFilterSubscriptionId(
  corporate: Subscription[],
  own: Subscription[],
  storedId: unknown,
) {
  return !usableIds(corporate, own).some((id) => id === storedId);
}

export function findSubscriptionIdByPlan(planId: Identifier | undefined, subscriptions: Subscription[]) {
  return subscriptions.find((subscription) => isActive(subscription) && subscription.planId === planId)?.id;
}
