/** Returns a copy with `null` in place of every absent value and of every value in the named fields. */
export function writeNulls(value: unknown, fields: string[]): unknown {
  if (Array.isArray(value)) return value.map((entry) => writeNulls(entry, fields));
  if (typeof value !== 'object' || value === null || 'toJSON' in value) return value ?? null;
  const entries = Object.entries(value).map(([name, field]) => [
    name,
    fields.includes(name) ? null : writeNulls(field, fields),
  ]);
  return Object.fromEntries(entries);
}
