import { toQueryString } from './toQueryString';

/** An address with further parameters after those it has: names in ascending order, empty ones left out. */
export function withQuery(address: string, params: object): string {
  const entries = Object.entries(params).filter(([, value]) => value !== '');
  const query = toQueryString(Object.fromEntries(entries.sort(([one], [other]) => (one < other ? -1 : 1))));
  if (!query) return address;
  const [page = '', ...fragment] = address.split('#');
  return [`${page}${page.includes('?') ? '&' : '?'}${query}`, ...fragment].join('#');
}
