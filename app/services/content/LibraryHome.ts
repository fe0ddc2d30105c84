import type { ContentType } from './ContentTypes';
import type { LibraryContent } from './LibraryContent';

export interface LibraryFilter {
  /** The taxonomy id of the topic. */
  key: string;
  label: string;
  selected?: boolean;
}

/** `all`, `any` and `not` list taxonomy keys. */
export interface SectionQuery {
  all?: string[];
  any?: string[];
  not?: string[];
  types?: ContentType[];
}

export interface LibrarySection {
  title: string;
  tag?: string;
  theme?: string;
  hasMore?: boolean;
  /** The queries of the section's own page and of its secondary list. */
  detailsQuery?: { main?: SectionQuery; misc?: SectionQuery };
  contents: LibraryContent[];
}

export interface Bookmarking {
  /** What the server will answer to the user's next bookmark, if it will refuse. */
  nextBookmarkError?: { message: string };
}

export interface LibraryPermissions {
  bookmarking?: Bookmarking;
}

export interface LibraryHome {
  filters: LibraryFilter[];
  sections: LibrarySection[];
  permissions?: LibraryPermissions;
}
