import { safeDecodeUri } from 'app/utils/safeDecodeUri';

const decode = (text: string) => safeDecodeUri(text.replaceAll('+', ' '));

/** The query of an address as decoded texts. What cannot be decoded stays as it came. */
export function readQuery(address: string): Record<string, string> {
  const query = address.match(/\?([^#]*)/)?.[1] ?? '';
  const pairs = query.split('&').filter(Boolean);
  return Object.fromEntries(
    pairs.map((pair) => {
      const [key = '', ...value] = pair.split('=');
      return [decode(key), decode(value.join('='))];
    }),
  );
}
