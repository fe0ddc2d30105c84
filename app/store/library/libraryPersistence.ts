import { is } from 'app/store/persistence/is';
import type { SlicePersistence } from 'app/store/persistence/SlicePersistence';
import { PlayerActions } from 'app/store/player/PlayerActions';
import { LibraryActions } from './LibraryActions';
import type { LibraryState } from './LibraryState';

const ids = is.listOf(is.id);

export const libraryPersistence: SlicePersistence<LibraryState> = {
  key: 'library',
  version: 1,
  transforms: {
    home: (home) => ({ ...home, error: undefined, isLoading: false }),
    search: (search) => ({ ...search, data: [], popular: [], error: undefined, isLoading: false }),
  },
  // Each write encodes every content, and the player reports five times a second.
  deferral: { of: [LibraryActions.UPDATE_COMPLETION], until: [PlayerActions.CONTENT_END, PlayerActions.STOP_CONTENT] },
  fits: is.partial({
    entities: is.record({
      content: is.mapOf(is.record({ id: is.id, authors: is.optional(ids), contents: is.optional(ids) })),
      filter: is.mapOf(is.record({ label: is.text })),
      author: is.mapOf(is.record()),
    }),
    home: is.record({
      data: is.optional(is.record({ filters: ids, sections: is.listOf(is.record({ contents: ids })) })),
    }),
    sections: is.mapOf(is.record({ items: is.optional(ids) })),
    bookmarks: is.record({ data: is.optional(ids) }),
    search: is.record({ data: is.listOf(is.record()), recents: is.listOf(is.text), popular: is.listOf(is.text) }),
  }),
};
