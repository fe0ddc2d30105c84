export interface WebLocation {
  /** Without a slash at either end. */
  pathname: string;
  /** The values are not decoded. */
  search: Record<string, string | undefined>;
}

const WEB_ADDRESS = /^https?:\/\/[^/?#]*\/?([^?#]*)(?:\?([^#]*))?/;

/** The path and query of a web address; nothing for any other text. */
export function getLocation(address: string): WebLocation | undefined {
  const match = address.match(WEB_ADDRESS);
  if (!match) return undefined;
  const [, path = '', query = ''] = match;
  const pairs = query.replaceAll('+', ' ').split('&').filter(Boolean);
  return { pathname: path.replace(/\/$/, ''), search: Object.fromEntries(pairs.map((pair) => pair.split('='))) };
}
