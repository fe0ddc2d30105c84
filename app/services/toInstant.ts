import { dayjs } from 'app/utils/dates';
import type { Dayjs } from 'dayjs';

/** A date as requests send it. `name` tells in the error which parameter is none. */
export function toInstant(date: Dayjs, name: string): string {
  if (!dayjs.isDayjs(date) || !date.isValid()) throw new Error(`The parameter ${name} is not a date.`);
  return date.toISOString();
}
