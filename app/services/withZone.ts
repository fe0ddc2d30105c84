const WITHOUT_ZONE = /^\d{4}-\d\d-\d\d[T ]\d\d:\d\d(:\d\d(\.\d+)?)?$/;

/** Servers may leave the zone out of an instant, and mean UTC. Every other reader would take it for the phone's own time. */
export function withZone(text: string): string {
  return WITHOUT_ZONE.test(text) ? `${text.replace(' ', 'T')}Z` : text;
}

/** The same for the named fields of a record. Whatever is no text stays as it came. */
export function withZones<Read extends object>(record: Read, ...names: (keyof Read)[]): Read {
  const read = { ...record };
  for (const name of names) {
    const value = read[name];
    if (typeof value === 'string') read[name] = withZone(value) as typeof value;
  }
  return read;
}
