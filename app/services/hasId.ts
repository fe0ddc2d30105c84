import { isRecord } from 'app/utils/isRecord';
import type { Identifier } from './Identifier';

/** Whether a value is a record with an id. */
export function hasId(record: unknown): record is Record<string, unknown> & { id: Identifier } {
  return isRecord(record) && (typeof record.id === 'string' || typeof record.id === 'number');
}
