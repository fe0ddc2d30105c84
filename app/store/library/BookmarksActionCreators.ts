import type { BookmarkPage } from 'app/services/content/contentPages';
import type { Bookmarking } from 'app/services/content/LibraryHome';
import { LibraryActions } from './LibraryActions';

export const BookmarksActionCreators = {
  toggleBookmark: (contentId: number, bookmarked: boolean, permissions?: Bookmarking) => ({
    type: LibraryActions.TOGGLE_BOOKMARK,
    payload: { contentId, bookmarked, permissions },
  }),
  clean: () => ({ type: LibraryActions.CLEAN_BOOKMARKS }),
  start: () => ({ type: LibraryActions.LIST_BOOKMARK }),
  success: ({ total, contents }: BookmarkPage, skip = 0) => ({
    type: LibraryActions.LIST_BOOKMARK_SUCCESS,
    payload: { total, page: contents, skip },
  }),
  failure: (error: unknown) => ({ type: LibraryActions.LIST_BOOKMARK_FAILURE, payload: { error } }),
};
