import { isRecord } from 'app/utils/isRecord';

/** Servers write phone numbers, documents and postal codes as numbers too. Makes these fields texts, at any depth. */
export function digitsAsText<Reply>(reply: Reply, ...fields: string[]): Reply {
  return convert(reply, fields) as Reply;
}

function convert(value: unknown, fields: string[]): unknown {
  if (!isRecord(value)) return value;
  const entries = Object.entries(value).map(([name, member]) => [
    name,
    typeof member === 'number' && fields.includes(name) ? String(member) : convert(member, fields),
  ]);
  return Object.fromEntries(entries);
}
