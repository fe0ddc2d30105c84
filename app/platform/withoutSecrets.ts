const HIDDEN = '[hidden]';
const MAX_DEPTH = 8;
const SECRET_NAME = /(token|secret|password|authorization|(api|client|deployment)[-_]?key|dsn|oobCode)$/i;
const ADDRESS_PARAMETER = /([?&#])([\w-]+)=[^&#\s]*/g;
const JWT = /eyJ[\w-]+\.[\w-]+\.[\w-]*/g;

/** A copy in which tokens, keys and passwords are hidden: in fields, in addresses and in running text. */
export function withoutSecrets(value: unknown, depth = 0): unknown {
  if (typeof value === 'string') return hideInText(value);
  if (typeof value !== 'object' || value === null || value instanceof Date) return value;
  if (depth === MAX_DEPTH) return '[too deep]';
  if (Array.isArray(value)) return value.map((entry) => withoutSecrets(entry, depth + 1));
  if (value instanceof Error) return { name: value.name, message: hideInText(value.message) };
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [
      name,
      field && SECRET_NAME.test(name) ? HIDDEN : withoutSecrets(field, depth + 1),
    ]),
  );
}

function hideInText(text: string): string {
  return text
    .replace(JWT, HIDDEN)
    .replace(ADDRESS_PARAMETER, (parameter, separator: string, name: string) =>
      SECRET_NAME.test(name) ? `${separator}${name}=${HIDDEN}` : parameter,
    );
}
