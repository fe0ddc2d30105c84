import type { Subscription } from 'app/services/account/Subscription';
import { readProfessionalsFilter, writeProfessionalsFilter } from './storedProfessionalsFilter';

/** Makes the search price professionals by one of the user's plans. A choice that is still usable is left alone. */
export async function setSubscriptionInFilter(corporate: Subscription[], periodic: Subscription[]): Promise<void> {
  const usableIds = [...corporate.filter(({ plan }) => plan.coordinatedCareType !== 'master'), ...periodic]
    .filter(({ status }) => status === 'active')
    .map(({ id }) => id);
  if (usableIds.length === 0) return;

  const filter = await readProfessionalsFilter();
  if (usableIds.some((id) => id === filter.subscriptionId)) return;
  await writeProfessionalsFilter({ ...filter, subscriptionId: usableIds[0] });
}
