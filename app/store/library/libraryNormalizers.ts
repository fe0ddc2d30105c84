import type { LibraryContent } from 'app/services/content/LibraryContent';
import type { LibraryHome } from 'app/services/content/LibraryHome';
import type { LibraryEntities, StoredContent, StoredHome } from './LibraryState';

interface Normalized<Result> {
  result: Result;
  entities: LibraryEntities;
}

export function LibraryContentNormalize(contents: LibraryContent[]): Normalized<number[]> {
  const entities: LibraryEntities = { content: {}, filter: {}, author: {} };
  return { result: collectContents(contents, entities), entities };
}

export function LibraryNormalize(home: LibraryHome): Normalized<StoredHome> {
  const entities: LibraryEntities = { content: {}, filter: {}, author: {} };
  const filters = usable(home.filters, 'key').map((filter) => {
    entities.filter[filter.key] = filter;
    return filter.key;
  });
  const sections = (home.sections ?? []).map((section) => ({
    ...section,
    contents: collectContents(section.contents, entities),
  }));
  return { result: { ...home, filters, sections }, entities };
}

function collectContents(contents: LibraryContent[], entities: LibraryEntities): number[] {
  return usable(contents, 'id').map(({ authors, contents: parts, ...fields }) => {
    const stored: StoredContent = fields;
    if (parts) stored.contents = collectContents(parts, entities);
    if (authors) {
      stored.authors = usable(authors, 'id').map((author) => {
        entities.author[author.id] = author;
        return author.id;
      });
    }
    // One answer may name a content twice, once whole and once in short.
    entities.content[stored.id] = { ...entities.content[stored.id], ...stored };
    return stored.id;
  });
}

/** Leaves out the records without an id, so that one of them does not break the whole list. */
function usable<Entity>(list: Entity[] | undefined, identity: keyof Entity): Entity[] {
  return (list ?? []).filter((entity) => (entity?.[identity] ?? null) !== null);
}
