import type { CatalogEntry } from 'app/services/catalogs/CatalogEntry';

/** A list that is the same for everybody: it is fetched once in a run of the app, and outlives a sign-out. */
export interface CatalogState<Entry = CatalogEntry> {
  isLoading: boolean;
  data?: Entry[];
  error?: unknown;
}
