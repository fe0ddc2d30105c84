const WITHOUT_ZONE = /^\d{4}-\d\d-\d\d[T ]\d\d:\d\d(:\d\d(\.\d+)?)?$/;

/** Servers may leave the zone out of an instant, and mean UTC. Every other reader would take it for the phone's own time. */
export function withZone(text: string): string {
  return WITHOUT_ZONE.test(text) ? `${text.replace(' ', 'T')}Z` : text;
}
