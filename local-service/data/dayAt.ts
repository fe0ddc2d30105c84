import { HOUR_MS, SAO_PAULO_OFFSET_MS } from 'local-service/rules/durations';

/** The given hour in São Paulo, so many days from today, as ISO text. */
export function dayAt(now: Date, daysFromToday: number, hour: number): string {
  const local = new Date(now.getTime() + SAO_PAULO_OFFSET_MS);
  const midnight = local.setUTCHours(0, 0, 0, 0) - SAO_PAULO_OFFSET_MS;
  return new Date(midnight + (daysFromToday * 24 + hour) * HOUR_MS).toISOString();
}
