/** The geometry of a ring that fills a square of this size. */
export function calculateProgressSize({ size, strokeWidth = 6 }: { size: number; strokeWidth?: number }) {
  const radius = (size - strokeWidth) / 2;
  return { size, strokeWidth, centerX: size / 2, centerY: size / 2, radius, circumference: 2 * Math.PI * radius };
}
