import type { SectionQuery } from 'app/services/content/LibraryHome';
import type { LandingParams } from './content';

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

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    /** A link brings the queries as JSON texts. */
    [LibraryRoutes.Section]: {
      title: string;
      theme?: string;
      mainQuery?: SectionQuery | string;
      miscQuery?: SectionQuery | string;
    };
    [LibraryRoutes.Search]: { keyword?: string };
    [JOURNEY]: LandingParams;
    [JOURNEY_NO_TRANSITION]: LandingParams;
  }
}
