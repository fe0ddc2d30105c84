import { isRecord } from './isRecord';

/** The entries of a server's list that are records. A list that is missing, or is none, gives an empty one. */
export function recordsOf<Entry>(list: Entry[] | null | undefined): Entry[] {
  return Array.isArray(list) ? list.filter((entry) => isRecord(entry)) : [];
}
