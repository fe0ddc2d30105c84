/** A web address whose path ends in ".svg". */
export function isValidSvgUri(uri: unknown): uri is string {
  return typeof uri === 'string' && /^https?:\/\/[^/?#\s]+\/[^?#]*\.svg(?:[?#]|$)/i.test(uri);
}
