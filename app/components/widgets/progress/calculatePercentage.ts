/** A server's percentage, held within 0 to 100. What is no number counts as 0. */
export function calculatePercentage(percentage?: number | null): number {
  return Math.min(Math.max(Number(percentage) || 0, 0), 100);
}
