import type { LibraryFilter, SectionQuery } from 'app/services/content/LibraryHome';
import { isRecord } from 'app/utils/isRecord';
import { parseJson } from 'app/utils/parseJson';

/** A section's query from a route parameter. From a link it is JSON text; an unreadable text counts as absent. */
export function readQuery(given: unknown): SectionQuery | undefined {
  const query = typeof given === 'string' ? parseJson(given) : given;
  if (!isRecord(query)) return undefined;
  const lists = [query.all, query.any, query.not, query.types];
  return lists.every((list) => !list || Array.isArray(list)) ? query : undefined;
}

/** The topics among which a section chooses: "#ansiedade #sono". None when one of them is required anyway. */
export function hashtagsOf({ all, any }: SectionQuery, filters: LibraryFilter[]): string {
  if (!all || !any || any.some((key) => all.includes(key))) return '';
  const chosen = filters.filter(({ key }) => any.includes(key));
  return chosen.map(({ label }) => `#${label}`.toLowerCase()).join(' ');
}
