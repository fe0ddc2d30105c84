import { hasId } from 'app/services/hasId';
import { withoutNulls } from 'app/services/withoutNulls';
import { isRecord } from 'app/utils/isRecord';
import { recordsOf } from 'app/utils/recordsOf';
import type { NamedEntry, Professional } from './Professional';

const LISTS = ['tags', 'complaints', 'spokenLanguages', 'specialties', 'education'];
const NAMED_LISTS = ['complaints', 'spokenLanguages', 'specialties'];

/** Nothing for a record without an id, a slug or a name. */
export function toProfessional(record: unknown): Professional | undefined {
  if (!hasId(record)) return undefined;
  const { id, slug, displayName } = record;
  if (typeof slug !== 'string' || typeof displayName !== 'string') return undefined;
  return { ...readProfessionalFields(record), id, slug, displayName };
}

/** Leaves out a field that should be a list and is none, and the entries without a name of lists that show names. */
export function readProfessionalFields(record: Record<string, unknown>): Partial<Professional> {
  const fields = Object.entries(withoutNulls(record))
    .filter(([name, value]) => !LISTS.includes(name) || Array.isArray(value))
    .map(([name, value]) => {
      if (name === 'rating') return [name, toRating(value)];
      return [
        name,
        NAMED_LISTS.includes(name) ? recordsOf(value as NamedEntry[]).filter((entry) => entry.name) : value,
      ];
    });
  return Object.fromEntries(fields);
}

/** Cards do sums with both numbers. */
function toRating(rating: unknown): Professional['rating'] {
  if (!isRecord(rating)) return undefined;
  return { value: Number(rating.value) || 0, total: Number(rating.total) || 0 };
}
