import type { TypedValue } from 'app/platform/engagement';

/** Nothing for a value of a kind that the engagement service does not take. */
export function toTypedValue(value: unknown): TypedValue | undefined {
  if (typeof value === 'string') return { kind: 'text', value };
  if (typeof value === 'number') return { kind: Number.isInteger(value) ? 'integer' : 'decimal', value };
  if (typeof value === 'boolean') return { kind: 'boolean', value };
  if (value instanceof Date) return { kind: 'date', value };
  if (Array.isArray(value)) return { kind: 'list', value };
  return undefined;
}
