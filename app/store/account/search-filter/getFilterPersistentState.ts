import { defaultFilters } from 'app/services/professionals/initialFilter';
import type { ProfessionalsFilter } from 'app/services/professionals/ProfessionalsFilter';
import { toProfessionalsFilter } from 'app/services/professionals/toProfessionalsFilter';
import { getPersistentState } from 'app/store/persistent-state/getPersistentState';
import { isRecord } from 'app/utils/isRecord';
import { parseJson } from 'app/utils/parseJson';
import { persistentFilterConfig } from './storedProfessionalsFilter';

/** The search's stored filter, whose plan also prices profiles and bookings. Null when it cannot be read. */
export async function getFilterPersistentState(withDefault = false): Promise<ProfessionalsFilter | null> {
  const text = await getPersistentState(persistentFilterConfig).catch(() => undefined);
  if (text === null) return withDefault ? defaultFilters : null;
  const entry = parseJson(text);
  return isRecord(entry) && isRecord(entry.data) ? toProfessionalsFilter(entry.data) : null;
}
