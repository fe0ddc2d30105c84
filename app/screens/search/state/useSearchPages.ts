import { useLatest } from 'app/hooks/useLatest';
import type { Professional } from 'app/services/professionals/Professional';
import { ProfessionalSearchService } from 'app/services/search/ProfessionalSearchService';
import type { ProfessionalSearchArgs } from 'app/services/search/searchQueries';
import type {
  ProfessionalSearchResult,
  SearchTotals,
} from 'app/services/search/VelmoriProfessionalSearchServiceImplementation';
import { latestWins } from 'app/utils/latestWins';
import { useEffect, useEffectEvent, useState } from 'react';

/** Long enough for all the changes of one action to end in one request. */
const SEARCH_DELAY_MS = 200;

interface Pages extends SearchTotals {
  result: Professional[];
  /** Where the next page starts. */
  skip: number;
  /** The search that waits or runs. A new one ends it. */
  wanted?: { fromFirstPage: boolean; isRefresh?: boolean };
  hasFailed: boolean;
}

interface PagesOptions {
  args: ProfessionalSearchArgs;
  /** While true, the wanted search waits. */
  isPaused: boolean;
  onPage: (page: ProfessionalSearchResult, offset: number) => void;
  onFailure: (error: unknown) => void;
}

const AT_START: Pages = {
  result: [],
  total: 0,
  totalOnline: 0,
  skip: 0,
  wanted: { fromFirstPage: true },
  hasFailed: false,
};

export function useSearchPages(options: PagesOptions) {
  const [pages, setPages] = useState(AT_START);
  const [requests] = useState(latestWins);
  const latest = useLatest(options);
  const change = (fields: Partial<Pages>) => setPages((former) => ({ ...former, ...fields }));

  const search = useEffectEvent((fromFirstPage: boolean) => {
    const signal = requests.next();
    const { result, skip } = fromFirstPage ? AT_START : pages;
    change({ result, skip });
    ProfessionalSearchService.findProfessionals({ ...options.args, skip }, { signal }).then(
      (page) => {
        if (signal.aborted) return;
        const { professionals, pageLength, total, totalOnline } = page;
        // An empty page is the last one, whatever the total says.
        const offset = pageLength > 0 ? skip + pageLength : Math.max(skip, total);
        change({ result: [...result, ...professionals], total, totalOnline, skip: offset, wanted: undefined });
        latest.current.onPage(page, offset);
      },
      (error) => {
        if (signal.aborted) return;
        change({ wanted: undefined, hasFailed: true });
        latest.current.onFailure(error);
      },
    );
  });

  const { wanted } = pages;
  useEffect(() => {
    if (!wanted || options.isPaused) return;
    const timer = setTimeout(() => search(wanted.fromFirstPage), SEARCH_DELAY_MS);
    return () => {
      clearTimeout(timer);
      requests.cancel();
    };
  }, [wanted, options.isPaused, requests]);

  function searchAnew(isRefresh = false): void {
    requests.cancel();
    change({ wanted: { fromFirstPage: true, isRefresh }, hasFailed: false });
  }

  function loadMore(): void {
    setPages((former) => {
      const canGoOn = !former.wanted && former.skip > 0 && former.skip < former.total;
      return canGoOn ? { ...former, wanted: { fromFirstPage: false }, hasFailed: false } : former;
    });
  }

  const isLoading = wanted !== undefined && !options.isPaused;
  return {
    ...pages,
    isLoading,
    isRefreshing: isLoading && wanted.isRefresh === true,
    searchAnew,
    loadMore,
    setTotals: (totals: SearchTotals) => change(totals),
  };
}
