import { numberIn } from './numberIn';

/** Reads the reply of a request that counts something. */
export function readTotal(reply: unknown, name: string): number {
  const total = numberIn(reply, 'total');
  if (total === undefined) throw new Error(`The reply holds no count of ${name}`);
  return total;
}
