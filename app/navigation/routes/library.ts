export const LibraryRoutes = {
  Home: 'LIBRARY_HOME',
  Section: 'LIBRARY_SECTION',
  Search: 'LIBRARY_SEARCH',
} as const;

export const JOURNEY = 'JOURNEY';
export const JOURNEY_NO_TRANSITION = 'JOURNEY_NO_TRANSITION';
export const BOOKMARK_PAGE = 'bookmark-page';
export const PROFESSIONAL_BOOKMARK = 'professional-bookmark';
export const CONTENT_BOOKMARK = 'content-bookmark';
