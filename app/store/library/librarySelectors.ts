import type { ContentCompletion, LibraryContent } from 'app/services/content/LibraryContent';
import { createStableSelector } from 'app/store/createStableSelector';
import type { RootState } from 'app/store/RootState';
import { createSelector } from 'reselect';
import { LibraryContentDenormalize, LibraryContentListDenormalize, LibraryDenormalize } from './libraryDenormalizers';

const allLibraryFiltersSelector = (state: RootState) => state.library.entities.filter;

export const libraryHomeSelector = (state: RootState) => state.library.home;

export const coreLibrarySectionsSelector = (state: RootState) => state.library.sections;

export const libraryEntitiesSelector = (state: RootState) => state.library.entities;

export const libraryBookmarksSelector = (state: RootState) => state.library.bookmarks;

export const librarySearchResultSelector = (state: RootState) => state.library.search.data;

export const searchContentSelector = (state: RootState) => state.library.search;

export const libraryAllSearchItemsSelector = createSelector([searchContentSelector], ({ popular, recents }) => ({
  popular,
  recents,
}));

export const libraryFiltersSelector = createSelector([allLibraryFiltersSelector], (filters) => ({
  data: Object.values(filters).sort((a, b) => a.label.localeCompare(b.label, 'pt-BR')),
}));

export const librarySelector = createStableSelector(
  [libraryHomeSelector, libraryEntitiesSelector],
  ({ data, isLoading, isFiltering, error }, entities) => ({
    data: data && LibraryDenormalize(data, entities),
    isLoading,
    isFiltering,
    error,
  }),
);

export const bookmarksSelector = createStableSelector(
  [libraryBookmarksSelector, libraryEntitiesSelector],
  (bookmarks, entities) => ({
    ...bookmarks,
    data: bookmarks.data && LibraryContentListDenormalize(bookmarks.data, entities),
  }),
);

export const librarySectionsSelector = createStableSelector(
  [coreLibrarySectionsSelector, libraryEntitiesSelector],
  (sections, entities) =>
    Object.fromEntries(
      Object.entries(sections).map(([key, section]) => [
        key,
        { ...section, items: LibraryContentListDenormalize(section.items ?? [], entities) },
      ]),
    ),
);

/** Every content, by ascending id. */
const contentSelector = createSelector([libraryEntitiesSelector], (entities) =>
  LibraryContentDenormalize(Object.values(entities.content), entities),
);

/** One content, the same object until it changes. For a single one this is far cheaper than the map of all. */
export const oneContentSelector = ({ library }: RootState, id: number): LibraryContent | undefined =>
  LibraryContentListDenormalize([id], library.entities)[0];

export const contentByIdSelector = createSelector([contentSelector], (contents) => {
  const data: Record<number, LibraryContent> = {};
  for (const content of contents) data[content.id] = content;
  return { data };
});

export const contentCompletionByIdSelector = createSelector([libraryEntitiesSelector], ({ content }) => {
  const completionById: Record<number, ContentCompletion | undefined> = {};
  for (const { id, completion } of Object.values(content)) completionById[id] = completion;
  return completionById;
});
