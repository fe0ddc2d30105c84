import type { LibraryContent } from 'app/services/content/LibraryContent';
import type { LibraryHome } from 'app/services/content/LibraryHome';
import type { Identifier } from 'app/services/Identifier';
import type { LibraryEntities, StoredContent, StoredHome } from './LibraryState';

/** The player changes one content several times a second: all others stay the objects they were, and are not redrawn. */
const lastRebuilt = new WeakMap<StoredContent, LibraryContent>();

/** Whole contents for these ids. An id that the store does not know is left out. */
export function LibraryContentListDenormalize(ids: number[], entities: LibraryEntities): LibraryContent[] {
  return LibraryContentDenormalize(lookUp(ids, entities.content), entities);
}

/** These stored records, with whole authors and parts in place of their ids. */
export function LibraryContentDenormalize(contents: StoredContent[], entities: LibraryEntities): LibraryContent[] {
  return contents.map((stored) => rebuild(stored, entities));
}

export function LibraryDenormalize(home: StoredHome, entities: LibraryEntities): LibraryHome {
  return {
    ...home,
    filters: lookUp(home.filters, entities.filter),
    sections: home.sections.map((section) => ({
      ...section,
      contents: LibraryContentListDenormalize(section.contents, entities),
    })),
  };
}

function rebuild(stored: StoredContent, entities: LibraryEntities, holders: StoredContent[] = []): LibraryContent {
  const authors = stored.authors && lookUp(stored.authors, entities.author);
  const contents =
    stored.contents &&
    lookUp(stored.contents, entities.content)
      // Two answers that each put one content inside the other must not lead round in a circle.
      .filter((part) => !holders.includes(part))
      .map((part) => rebuild(part, entities, [...holders, stored]));

  const last = lastRebuilt.get(stored);
  if (last && haveSameEntries(last.authors, authors) && haveSameEntries(last.contents, contents)) return last;

  const content = { ...stored, authors, contents };
  lastRebuilt.set(stored, content);
  return content;
}

function lookUp<Id extends Identifier, Entity>(ids: Id[], byId: Record<Id, Entity>): Entity[] {
  return ids.map((id) => byId[id]).filter((entity) => entity !== undefined);
}

function haveSameEntries(a?: unknown[], b?: unknown[]): boolean {
  return a === b || (a?.length === b?.length && Boolean(a?.every((entry, index) => entry === b?.[index])));
}
