import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const libraryScreens = {
  LibraryHomeScreen: () => comingSoonScreen('LIBRARY'),
  LibrarySectionScreen: () => comingSoonScreen('LIBRARY'),
  LibrarySearchScreen: () => comingSoonScreen('LIBRARY'),
  JourneyScreen: () => comingSoonScreen('CONTENT'),
  BookmarkScreen: () => comingSoonScreen('BOOKMARKS'),
};
