/** "a=1&b=x%20y", without the "?". Null and absent values are left out; a list repeats its name. */
export function toQueryString(params: object): string {
  return Object.entries(params)
    .flatMap(([name, value]: [string, unknown]) =>
      [value]
        .flat()
        .filter((entry) => entry !== undefined && entry !== null)
        .map((entry) => `${encodeURIComponent(name)}=${encodeURIComponent(toText(entry))}`),
    )
    .join('&');
}

function toText(value: unknown): string {
  return value instanceof Date ? value.toISOString() : String(value);
}
