import type { LibraryContent } from './LibraryContent';

export interface SectionPage {
  total: number;
  data: LibraryContent[];
}

export interface BookmarkPage {
  total: number;
  contents: LibraryContent[];
}

export interface ContentSearchEntry extends Partial<LibraryContent> {
  id: number;
  /** The content that holds the one that was found. */
  rootId?: number;
  /** Its kind, in words. */
  typeLabel?: string;
  thumb?: string;
}

export interface ContentSearchPage {
  total: number;
  entries: ContentSearchEntry[];
}
