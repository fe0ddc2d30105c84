import { dayjs } from 'app/utils/dates';
import type { Dayjs } from 'dayjs';

/** A date as requests send it. `name` is that of the parameter, for the error when it is no date. */
export function toInstant(date: Dayjs, name: string): string {
  if (!dayjs.isDayjs(date) || !date.isValid()) throw new Error(`The parameter ${name} is not a date.`);
  return date.toISOString();
}
