import { isWebAddress } from './isWebAddress';

/** Whether two web addresses have one scheme, host and port. */
export function isSameOrigin(one: unknown, other: unknown): boolean {
  try {
    return isWebAddress(one) && isWebAddress(other) && new URL(one).origin === new URL(other).origin;
  } catch {
    return false;
  }
}
