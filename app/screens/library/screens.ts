import { BookmarkScreen } from './bookmarks/BookmarkScreen';
import { LibraryHomeScreen } from './home/LibraryHomeScreen';
import { LibrarySearchScreen } from './search/LibrarySearchScreen';
import { LibrarySectionScreen } from './section/LibrarySectionScreen';

export const libraryScreens = {
  LibraryHomeScreen: () => LibraryHomeScreen,
  LibrarySectionScreen: () => LibrarySectionScreen,
  LibrarySearchScreen: () => LibrarySearchScreen,
  BookmarkScreen: () => BookmarkScreen,
};
