import { isRecord } from 'app/utils/isRecord';
import type { Professional } from './Professional';

const LISTS = ['tags', 'complaints', 'spokenLanguages', 'specialties', 'education'];

/** Nothing for a record that names nobody. A list that is none is left out, so that it cannot break a card. */
export function toProfessional(record: unknown): Professional | undefined {
  if (!isRecord(record)) return undefined;
  const { id, slug, displayName } = record;
  const hasId = typeof id === 'number' || typeof id === 'string';
  if (!hasId || typeof slug !== 'string' || typeof displayName !== 'string') return undefined;
  const fields = Object.entries(record).filter(
    ([name, value]) => value !== null && (!LISTS.includes(name) || Array.isArray(value)),
  );
  return { ...Object.fromEntries(fields), id, slug, displayName };
}
