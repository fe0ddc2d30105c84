/** "Sao_Paulo" for "America/Sao_Paulo". A name without a region stays whole. */
export function placeOfZone(timeZone: string): string {
  return timeZone.split('/')[1] ?? timeZone;
}

/** "GMT-3 (Sao Paulo)". */
export function timeZoneLabel(timeZone: string, offsetMinutes: number): string {
  return `GMT${offsetMinutes > 0 ? '+' : ''}${offsetMinutes / 60} (${placeOfZone(timeZone).replace('_', ' ')})`;
}
