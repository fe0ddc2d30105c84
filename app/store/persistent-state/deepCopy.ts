/*
 * Copies plain data so that changing the copy leaves the source alone.
 */
import { isRecord } from 'app/utils/isRecord';

/** Copies lists, records and dates, at any depth. */
export function deepCopy<Value>(value: Value): Value;
export function deepCopy(value: unknown): unknown {
  // Dates and lists come first, because the test for plain records below would hand them back
  // uncopied.
  if (value instanceof Date) return new Date(value);
  if (Array.isArray(value)) return value.map(deepCopy);
  // Class instances, functions, simple values and records without a prototype are returned as they
  // are.
  if (!isRecord(value) || Object.getPrototypeOf(value)?.constructor.name !== 'Object') return value;
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, deepCopy(field)]));
}
