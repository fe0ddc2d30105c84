import { isRecord } from 'app/utils/isRecord';
import type { Identifier } from './Identifier';

/** Whether it is a record that can be told from others of its kind. */
export function hasId(record: unknown): record is Record<string, unknown> & { id: Identifier } {
  return isRecord(record) && (typeof record.id === 'string' || typeof record.id === 'number');
}
