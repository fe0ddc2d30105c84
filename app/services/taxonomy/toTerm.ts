import { hasId } from 'app/services/hasId';
import type { Identifier } from 'app/services/Identifier';
import { readList } from 'app/services/readList';
import { withoutNulls } from 'app/services/withoutNulls';

/** Something to choose from a list, by its name. Records without a name are dropped, and so are such children. */
export function toTerm<Term extends { id: Identifier; name: string }>(record: unknown): Term | undefined {
  if (!hasId(record) || typeof record.name !== 'string') return undefined;
  const { children, ...term } = withoutNulls(record);
  return { ...term, ...(Array.isArray(children) && { children: readList(children, toTerm, 'terms') }) } as Term;
}
