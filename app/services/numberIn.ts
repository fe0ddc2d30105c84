import { isRecord } from 'app/utils/isRecord';

/** A number that a reply names, such as how many entries there are in all. Nothing where it has none. */
export function numberIn(reply: unknown, name: string): number | undefined {
  const value = isRecord(reply) ? reply[name] : undefined;
  return typeof value === 'number' ? value : undefined;
}
