import { isRecord } from 'app/utils/isRecord';

/** Reads the reply of a request that counts something. */
export function readTotal(reply: unknown, name: string): number {
  if (!isRecord(reply) || typeof reply.total !== 'number') throw new Error(`The reply holds no count of ${name}`);
  return reply.total;
}
