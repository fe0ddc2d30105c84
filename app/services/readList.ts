import { LoggerService } from 'app/config/logging/LoggerService';

/**
 * Reads a list from a reply and leaves out the records for which `toItem` gives nothing, since it cannot use them.
 * Only their number is logged, since a record may hold personal data.
 */
export function readList<Item>(list: unknown, toItem: (record: unknown) => Item | undefined, name: string): Item[] {
  if (!Array.isArray(list)) throw new Error(`The reply holds no list of ${name}`);
  const items = list.map((record) => toItem(record)).filter((item) => item !== undefined);
  const dropped = list.length - items.length;
  if (dropped > 0) LoggerService.error(new Error(`Dropped unreadable ${name}`), { scope: 'readList', dropped });
  return items;
}
