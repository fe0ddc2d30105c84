import { isRecord } from 'app/utils/isRecord';
import type { Cart } from './Cart';

/** Tells a cart from whatever else a server or a link may bring in its place. */
export function isCart(value: unknown): value is Cart {
  return isRecord(value) && Boolean(value.id) && isRecord(value.items);
}
