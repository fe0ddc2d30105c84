import { isWebAddress } from 'app/platform/web-page/isWebAddress';

/** Phones refuse the whole file when they can't read one of its addresses, be it for a space in that of the cover. */
export function toReadableAddress(address: string | undefined): string | undefined {
  try {
    return isWebAddress(address) ? new URL(address).href : undefined;
  } catch {
    return undefined;
  }
}
