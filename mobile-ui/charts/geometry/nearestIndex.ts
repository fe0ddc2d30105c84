/** The index of the value nearest to the target, the earlier one on a tie; -1 when there are none. */
export function nearestIndex(values: readonly number[], target: number): number {
  const gaps = values.map((value) => Math.abs(value - target));
  return gaps.indexOf(Math.min(...gaps));
}
