import type { ContentSearchEntry } from 'app/services/content/contentPages';
import type { ContentAuthor, LibraryContent } from 'app/services/content/LibraryContent';
import type { LibraryFilter, LibraryHome, LibrarySection } from 'app/services/content/LibraryHome';
import type { Identifier } from 'app/services/Identifier';

export type StoredContent = Omit<LibraryContent, 'authors' | 'contents'> & {
  authors?: Identifier[];
  contents?: number[];
};

export type StoredHome = Omit<LibraryHome, 'filters' | 'sections'> & {
  filters: string[];
  sections: (Omit<LibrarySection, 'contents'> & { contents: number[] })[];
};

/** Every content, filter and author is held once, here; all lists hold ids. */
export interface LibraryEntities {
  content: Record<number, StoredContent>;
  filter: Record<string, LibraryFilter>;
  author: Record<Identifier, ContentAuthor>;
}

export interface SectionState {
  isLoading: boolean;
  isFiltering?: boolean;
  error?: unknown;
  total?: number;
  items?: number[];
}

export interface LibraryState {
  entities: LibraryEntities;
  home: {
    isLoading: boolean;
    isFiltering: boolean;
    error?: unknown;
    data?: StoredHome;
    /** The latest load: answers to any other are dropped. */
    requestId?: number;
  };
  /** By `extractQueryKey` of the section's query. */
  sections: Record<string, SectionState>;
  bookmarks: { total: number; isLoading: boolean; error?: unknown; data?: number[] };
  search: {
    /** Nothing until an answer has come. */
    total?: number;
    data: ContentSearchEntry[];
    recents: string[];
    popular: string[];
    isLoading: boolean;
    isFetchMore: boolean;
    template: string;
    error?: unknown;
  };
}
