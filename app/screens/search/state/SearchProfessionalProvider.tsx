import { createContext, type ReactNode, useContext } from 'react';
import { useSearchState } from './useSearchState';

const SearchContext = createContext<ReturnType<typeof useSearchState> | undefined>(undefined);

/** Stands on the search tab's route, and lives as long as the tabs do. */
export function SearchProfessionalProvider({ children }: { children: ReactNode }) {
  return <SearchContext value={useSearchState()}>{children}</SearchContext>;
}

export function useSearchProfessional() {
  const search = useContext(SearchContext);
  if (!search) throw new Error('useSearchProfessional should be used inside a SearchProfessionalProvider');
  return search;
}
