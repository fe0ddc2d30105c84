import { isWebAddress } from 'app/platform/web-page/isWebAddress';

/** Phones refuse the whole file when they can't read one of its addresses: a space in the cover's is enough. */
export function toReadableAddress(address: string | undefined): string | undefined {
  try {
    return isWebAddress(address) ? new URL(address).href : undefined;
  } catch {
    return undefined;
  }
}
