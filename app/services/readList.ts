import { LoggerService } from 'app/config/logging/LoggerService';

/**
 * Reads a list from a reply, so that one broken record costs one item. `toItem` gives nothing for a record it cannot
 * use. Only the count of those is logged, since a record may hold personal data.
 */
export function readList<Item>(list: unknown, toItem: (record: unknown) => Item | undefined, name: string): Item[] {
  if (!Array.isArray(list)) throw new Error(`The reply holds no list of ${name}`);
  const items = list.map((record) => toItem(record)).filter((item) => item !== undefined);
  const dropped = list.length - items.length;
  if (dropped > 0) LoggerService.error(new Error(`Dropped unreadable ${name}`), { scope: 'readList', dropped });
  return items;
}
