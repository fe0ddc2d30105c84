import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';
import { isComplaint, isTag } from 'app/screens/search/state/routeValues';
import type { Complaint, SearchQuery } from 'app/screens/search/state/searchArgs';
import type { SearchTag } from 'app/services/catalogs/SearchTag';
import { AsyncStorageKeys } from 'app/services/session/AsyncStorageKeys';
import { is } from 'app/store/persistence/is';
import { parseJson } from 'app/utils/parseJson';

interface TextSearch {
  id: string;
  searchTerm: string;
}

export type SearchHistoryEntry = SearchTag | TextSearch | Complaint;

const isTextSearch = (value: unknown): value is TextSearch => is.record({ searchTerm: is.text })(value);
const idOf = (entry: SearchHistoryEntry) => ('id' in entry ? entry.id : entry.taxonomyId);

export const nameOf = (entry: SearchHistoryEntry) => ('searchTerm' in entry ? entry.searchTerm : entry.name);

export function queryOfEntry(entry: SearchHistoryEntry): SearchQuery {
  if ('type' in entry) return { tag: entry };
  return 'searchTerm' in entry ? { searchTerm: entry.searchTerm } : { complaint: entry };
}

/** Oldest first. A record that cannot be read is left out. */
export async function readSearchHistory(): Promise<SearchHistoryEntry[]> {
  const stored = parseJson(await storage.get(AsyncStorageKeys.SearchHistory));
  return Array.isArray(stored)
    ? stored.filter((entry) => isTextSearch(entry) || isTag(entry) || isComplaint(entry))
    : [];
}

/** A search that is there already keeps its place. Never fails. */
export async function addToSearchHistory(entry: SearchHistoryEntry): Promise<void> {
  try {
    const history = await readSearchHistory();
    if (history.some((held) => idOf(held) === idOf(entry))) return;
    await storage.set(AsyncStorageKeys.SearchHistory, JSON.stringify([...history, entry]));
  } catch (error) {
    LoggerService.error(error, { scope: 'addToSearchHistory' });
  }
}
