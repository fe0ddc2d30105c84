import { parseDate } from 'app/utils/dates';

/** These screens pass dates to each other as texts. A text that is no date, as from a broken link, stays as it is. */
export function rewriteDate(text: string, fromPattern: string, toPattern: string): string {
  return parseDate(text, fromPattern)?.format(toPattern) ?? text;
}
