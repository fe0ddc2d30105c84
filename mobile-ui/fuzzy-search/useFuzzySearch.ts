import { useMemo } from 'react';
import { AutocompleteAlgorithm } from './AutocompleteAlgorithm';
import type { FuzzySearchResult, IAutocompleteItem } from './FuzzySearchResult';

interface IUseFuzzySearchSetup<Key extends string, Item> {
  /** Keep it the same between renders. */
  searchableList: readonly Item[];
  key: Key;
  typoToleranceDistance?: number;
}

/** The hits for `query`, best first. It stays the same list until the query or the setup changes. */
export function useFuzzySearch<Key extends string, Item extends IAutocompleteItem<Key>>(
  query: string,
  { searchableList, key, typoToleranceDistance }: IUseFuzzySearchSetup<Key, Item>,
): FuzzySearchResult<Item>[] {
  const algorithm = useMemo(
    () => new AutocompleteAlgorithm(searchableList, key, typoToleranceDistance),
    [searchableList, key, typoToleranceDistance],
  );
  return useMemo(() => algorithm.search(query), [algorithm, query]);
}
