import { forThisDevice, type GridAmount } from './forThisDevice';
import { gridInfo } from './gridInfo';

/** The width of so many columns with the gutters between them. */
export function gridCol(columns: GridAmount = 1): number {
  const { columnSize, gutter } = gridInfo();
  const count = forThisDevice(columns);
  return count * columnSize + (count - 1) * gutter;
}
