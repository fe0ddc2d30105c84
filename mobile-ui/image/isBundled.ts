import type { ImageSource } from 'app/platform/Image';

/** A picture of the app is a number on phones; in the browser, an address alone or one with its measures. */
export function isBundled(source: ImageSource): boolean {
  return typeof source !== 'object' || 'width' in source;
}
