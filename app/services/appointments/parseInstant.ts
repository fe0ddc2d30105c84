import { dayjs } from 'app/utils/dates';
import type { Dayjs } from 'dayjs';

/** Reads a date-time of the appointments service into the phone's time zone. A text without a zone is UTC. */
export function parseInstant(text: string): Dayjs {
  return dayjs.utc(text).local();
}
