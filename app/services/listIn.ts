import { isRecord } from 'app/utils/isRecord';

/** A list that the server writes as null is empty. One that the reply doesn't name was not answered, which is a failure. */
export function listIn(reply: unknown, name: string): unknown {
  if (!isRecord(reply) || !(name in reply)) throw new Error(`The reply holds no list "${name}"`);
  return reply[name] ?? [];
}
