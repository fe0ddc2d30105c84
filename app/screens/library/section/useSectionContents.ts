import { useInternetReachable } from 'app/components/connectivity/useInternetReachable';
import { LibrarySectionAT, queriesAsText } from 'app/screens/library/libraryTrackers';
import type { SectionQuery } from 'app/services/content/LibraryHome';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { extractQueryKey } from 'app/store/library/extractQueryKey';
import { LibraryThunks } from 'app/store/library/LibraryThunks';
import { coreLibrarySectionsSelector, libraryHomeSelector } from 'app/store/library/librarySelectors';
import { useEffect, useEffectEvent } from 'react';

export interface PagedContents {
  ids: number[];
  isLoading: boolean;
  hasMore: boolean;
  /** Absent while offline. */
  onLoadMore?: () => void;
}

/** The two lists of a section's page. Their first pages load when it opens, and whenever the connection returns. */
export function useSectionContents(main: SectionQuery, misc?: SectionQuery) {
  const dispatch = useAppDispatch();
  const isReachable = useInternetReachable();
  const sections = useAppSelector(coreLibrarySectionsSelector);
  // An answer for the library's home replaces every stored section, so this one has to load again.
  const homeSections = useAppSelector((state) => libraryHomeSelector(state).data?.sections);
  const mainKey = extractQueryKey(main);
  const miscKey = misc ? extractQueryKey(misc) : '';

  function reload() {
    void dispatch(LibraryThunks.loadSection(mainKey, main));
    if (misc?.all || misc?.any) void dispatch(LibraryThunks.loadSection(miscKey, misc));
  }

  const loadFirstPages = useEffectEvent(reload);
  useEffect(() => {
    if (isReachable) loadFirstPages();
  }, [mainKey, miscKey, isReachable, homeSections]);

  function listOf(key: string, query: SectionQuery): PagedContents {
    const { items: ids = [], isLoading = false, total = 0 } = sections[key] ?? {};
    function loadMore() {
      LibrarySectionAT.loadMore(queriesAsText({ main, misc }));
      void dispatch(LibraryThunks.loadSection(key, query, ids.length));
    }
    return { ids, isLoading, hasMore: total > ids.length, onLoadMore: isReachable ? loadMore : undefined };
  }

  const { items, isLoading, error } = sections[mainKey] ?? {};
  const hasNoCards = !items?.length && !isLoading;
  return {
    isEmpty: hasNoCards && items !== undefined,
    isMissing: hasNoCards && !items && (Boolean(error) || !isReachable),
    mainList: listOf(mainKey, main),
    miscList: misc && listOf(miscKey, misc),
    error: error ?? sections[miscKey]?.error,
    reload,
  };
}
