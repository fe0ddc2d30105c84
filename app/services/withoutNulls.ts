import { isRecord } from 'app/utils/isRecord';

/**
 * Servers write `null` for what they do not have, where our types say that it is absent. Removes every `null`, at any
 * depth. Not for a reply that goes back to the server whole, nor for one in which `null` has a meaning of its own.
 */
export function withoutNulls<Reply>(reply: Reply): Reply {
  return strip(reply) as Reply;
}

function strip(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map(strip);
  if (!isRecord(value)) return value;
  const present = Object.entries(value).filter(([, member]) => member !== null);
  return Object.fromEntries(present.map(([name, member]) => [name, strip(member)]));
}
