import { initialFilter } from 'app/services/professionals/initialFilter';
import { getPersistentState } from 'app/store/persistent-state/getPersistentState';
import { persistDataOnStorage } from 'app/store/persistent-state/persistDataOnStorage';
import { isRecord } from 'app/utils/isRecord';

/** The account only changes `subscriptionId`. It stores the other fields, which belong to the search, as they were. */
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
