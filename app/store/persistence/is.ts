import { isRecord } from 'app/utils/isRecord';

export type ShapeCheck = (value: unknown) => boolean;

type FieldChecks = Record<string, ShapeCheck>;

const optional = (check: ShapeCheck) => (value: unknown) => value === undefined || value === null || check(value);

const record =
  (fields: FieldChecks = {}) =>
  (value: unknown) =>
    isRecord(value) && Object.entries(fields).every(([name, check]) => check(value[name]));

/** Checks of what comes back from the storage: `is.partial({ seen: is.boolean, steps: is.listOf(is.text) })`. */
export const is = {
  boolean: (value: unknown) => typeof value === 'boolean',
  number: (value: unknown) => typeof value === 'number',
  text: (value: unknown) => typeof value === 'string',
  id: (value: unknown) => typeof value === 'number' || typeof value === 'string',
  optional,
  /** A record with these fields, and perhaps more. */
  record,
  /** A record that may lack any of these fields, as one stored before the field was added does. */
  partial: (fields: FieldChecks) => (value: unknown) =>
    isRecord(value) && Object.entries(fields).every(([name, check]) => !(name in value) || check(value[name])),
  listOf: (check: ShapeCheck) => (value: unknown) => Array.isArray(value) && value.every(check),
  mapOf: (check: ShapeCheck) => (value: unknown) => isRecord(value) && Object.values(value).every(check),
};
