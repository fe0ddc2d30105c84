/** The smallest and the largest of the values; both 0 when there are none. */
export function dataRange(values: readonly number[]) {
  if (values.length === 0) return { smallest: 0, largest: 0 };
  return { smallest: Math.min(...values), largest: Math.max(...values) };
}
