import type { Subscription } from 'app/services/account/Subscription';
import { checkIfCanUpdateFilterSubscriptionId, filterSelectSubscription } from './filterSubscriptions';
import { readProfessionalsFilter, writeProfessionalsFilter } from './storedProfessionalsFilter';

/**
 * Makes the search price professionals by one of the user's plans, or by none when none is left. A choice that is still
 * usable is left alone; with `keepsNoPlan` so is the choice of all professionals.
 */
export async function setSubscriptionInFilter(
  corporate: Subscription[],
  periodic: Subscription[],
  keepsNoPlan = false,
): Promise<void> {
  const subscriptionId = filterSelectSubscription(corporate, periodic);
  const filter = await readProfessionalsFilter();
  if (keepsNoPlan && filter.subscriptionId === null) return;
  if ((filter.subscriptionId ?? null) === subscriptionId) return;
  if (!checkIfCanUpdateFilterSubscriptionId(corporate, periodic, filter.subscriptionId)) return;
  await writeProfessionalsFilter({ ...filter, subscriptionId });
}
