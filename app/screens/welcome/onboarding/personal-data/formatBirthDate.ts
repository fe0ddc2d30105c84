import { parseDate } from 'app/utils/dates';

const MOMENT_FORMAT_BIRTDATE = 'DD/MM/YYYY';

/** A typed birth date as the servers keep it: that day's local midnight, in UTC. */
export function formatBirthDate(text = ''): string | undefined {
  return parseDate(text, MOMENT_FORMAT_BIRTDATE)?.toISOString();
}
