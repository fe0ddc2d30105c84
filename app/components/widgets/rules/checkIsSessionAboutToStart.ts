import { dayjs } from 'app/utils/dates';

const MINUTES_BEFORE_START = 15;

/** Also true at any time after the start. */
export function checkIsSessionAboutToStart(startsAt: string | Date | null | undefined, now: Date): boolean {
  return Boolean(startsAt) && dayjs(startsAt).diff(now, 'minute') < MINUTES_BEFORE_START;
}
