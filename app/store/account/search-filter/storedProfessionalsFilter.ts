import { initialFilter } from 'app/services/professionals/initialFilter';
import { getPersistentState } from 'app/store/persistent-state/getPersistentState';
import { persistDataOnStorage } from 'app/store/persistent-state/persistDataOnStorage';
import { isRecord } from 'app/utils/isRecord';

/** The account sets `subscriptionId` and carries the search's other choices along unread. */
type StoredFilter = Record<string, unknown>;

export const persistentFilterConfig = { key: 'professionals-filter', timeToLive: 'forever' } as const;

export async function readProfessionalsFilter(): Promise<StoredFilter> {
  const text = await getPersistentState(persistentFilterConfig);
  const entry: unknown = text ? JSON.parse(text) : undefined;
  return isRecord(entry) && isRecord(entry.data) ? entry.data : { ...initialFilter };
}

export function writeProfessionalsFilter(filter: StoredFilter): Promise<void> {
  return persistDataOnStorage(filter, persistentFilterConfig);
}

export function resetProfessionalsFilter(): Promise<void> {
  return writeProfessionalsFilter({ ...initialFilter });
}
