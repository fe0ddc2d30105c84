/*
 * Picks the number that applies to the current device.
 */
import { gridInfo } from './gridInfo';

export type GridAmount = number | readonly [phone: number, tablet?: number];

export function forThisDevice(amount: GridAmount): number {
  if (typeof amount === 'number') return amount;
  const [phone, tablet] = amount;
  // A tablet amount of 0 counts as absent: [2, 0] is 2 on both.
  return tablet && gridInfo().deviceType === 'Tablet' ? tablet : phone;
}
