import { MIN_TOUCH_SIZE } from './MIN_TOUCH_SIZE';

/** The margin around a control of this size that makes it big enough for a thumb. */
export function hitSlopFor(size: number): number {
  return Math.max(0, (MIN_TOUCH_SIZE - size) / 2);
}
