import { forThisDevice, type GridAmount } from './forThisDevice';
import { BASE_GRID_UNIT } from './grid';

/** Grid units as points: `unit(2)` is 16, `unit([2, 3])` is 16 on a phone and 24 on a tablet. */
export function unit(units: GridAmount = 1): number {
  return forThisDevice(units) * BASE_GRID_UNIT;
}
