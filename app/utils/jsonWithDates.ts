const DATE_MARKER = '__QV_SERIALIZED_DATE__';

// By the time that a replacer sees a date it is a text already; the holder still has the original.
function markDate(this: Record<string, unknown>, key: string, value: unknown): unknown {
  return this[key] instanceof Date && typeof value === 'string' ? DATE_MARKER + value : value;
}

function restoreDate(_key: string, value: unknown): unknown {
  return typeof value === 'string' && value.includes(DATE_MARKER) ? new Date(value.replace(DATE_MARKER, '')) : value;
}

/** JSON in which dates, at any depth, come back as dates. */
export const jsonWithDates = {
  stringify: (value: unknown): string => JSON.stringify(value, markDate),
  parse: (text: string): unknown => JSON.parse(text, restoreDate),
};
