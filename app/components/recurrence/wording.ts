import { parseDate } from 'app/utils/dates';

/** Dates travel between these screens as texts. One that a link has garbled is shown as it came. */
export function rewriteDate(text: string, fromPattern: string, toPattern: string): string {
  return parseDate(text, fromPattern)?.format(toPattern) ?? text;
}
