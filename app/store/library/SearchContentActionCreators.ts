import type { ContentSearchEntry } from 'app/services/content/contentPages';
import { LibraryActions } from './LibraryActions';

export const SearchContentActionCreators = {
  start: () => ({ type: LibraryActions.SEARCH_CONTENT_REQUEST }),
  loadMore: () => ({ type: LibraryActions.LOAD_MORE_CONTENT_REQUEST }),
  success: (entries: ContentSearchEntry[], total: number, skip = 0) => ({
    type: LibraryActions.SEARCH_CONTENT_SUCCESS,
    payload: { entries, total, skip },
  }),
  failure: (error: unknown) => ({ type: LibraryActions.SEARCH_CONTENT_FAILURE, payload: { error } }),
  clearResults: () => ({ type: LibraryActions.CLEAR_SEARCH_RESULTS }),
  addRecentSearch: (keyword: string) => ({ type: LibraryActions.ADD_RECENT_SEARCH, payload: { keyword } }),
  clearRecentSearch: () => ({ type: LibraryActions.CLEAR_RECENT_SEARCH }),
  loadPopularSearch: (data: { label: string }[]) => ({
    type: LibraryActions.GET_POPULAR_SEARCH_SUCCESS,
    payload: { data },
  }),
};
