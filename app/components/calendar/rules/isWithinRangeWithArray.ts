/*
 * Whether some date lies strictly between two others, given in either order.
 */
import { isBetween } from './isBetween';

export function isWithinRangeWithArray(dates: readonly Date[], first: Date, second: Date): boolean {
  return dates.some((date) => isBetween(first, second, date));
}
