import { safeDecodeUri } from 'app/utils/safeDecodeUri';
import { toQueryString } from 'app/utils/toQueryString';

type LinkParams = Record<string, string | number | boolean | null | undefined>;

const nameOf = (pair: string) => safeDecodeUri(pair.replace(/=.*/s, ''));

/**
 * A widget's link, of the app or outside it, with `params` and `from` in its query. They replace entries of the same
 * name; the others stay as they were written, and absent values are left out. No link gives the empty text.
 */
export function onActionWithParams(action: unknown, params: LinkParams, from?: string): string {
  if (typeof action !== 'string' || !action) return '';
  const [, address, query = '', fragment = ''] = action.match(/^([^?#]*)(?:\?([^#]*))?(#.*)?$/s) ?? [];
  const added = toQueryString({ ...params, ...(from && { from }) }).split('&');
  const addedNames = added.map(nameOf);
  const kept = query.split('&').filter((pair) => !addedNames.includes(nameOf(pair)));
  const pairs = [...kept, ...added].filter(Boolean);
  return `${address}${pairs.length > 0 ? '?' : ''}${pairs.join('&')}${fragment}`;
}
