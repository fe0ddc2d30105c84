import { toQueryString } from './toQueryString';

/** The address with these parameters after those it has: sorted by name, encoded, the empty ones left out. */
export function withQuery(address: string, params: object): string {
  const filled = Object.entries(params).filter(([, value]) => value !== '');
  const query = toQueryString(Object.fromEntries(filled.sort(([a], [b]) => (a < b ? -1 : 1))));
  if (!query) return address;

  const [base = '', ...fragment] = address.split('#');
  return [`${base}${base.includes('?') ? '&' : '?'}${query}`, ...fragment].join('#');
}
